type ErrorUtils = {
  getGlobalHandler(): (error: unknown, isFatal?: boolean) => void
  setGlobalHandler(handler: (error: unknown, isFatal?: boolean) => void): void
}

export function onUncaughtError(report: (error: unknown) => void) {
  const { ErrorUtils } = globalThis as unknown as { ErrorUtils: ErrorUtils }
  const before = ErrorUtils.getGlobalHandler()
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    report(error)
    before(error, isFatal)
  })
}
