export type HttpMethod = 'get' | 'post' | 'put' | 'patch' | 'delete'

export type HttpRequest = {
  url: string
  method: HttpMethod
  /** Sent in this order; absent values are left out, empty texts are sent. */
  query?: Record<string, string | number | boolean | null | undefined>
  headers?: Record<string, string>
  body?: unknown
  timeout?: number
}

export type HttpResponse = { status: number; headers: Record<string, string>; data: unknown }

/** Why a request has no usable answer. Only `status` carries the server's response. */
export type HttpFailure = 'noResponse' | 'timeout' | 'cancelled' | 'status'

export class HttpError extends Error {
  readonly reason: HttpFailure
  readonly response?: HttpResponse

  constructor(reason: HttpFailure, response?: HttpResponse) {
    super(response ? `The server answered ${response.status}` : `No answer: ${reason}`)
    this.name = 'HttpError'
    this.reason = reason
    this.response = response
  }
}

export type SendHttp = (request: HttpRequest, signal?: AbortSignal) => Promise<HttpResponse>
