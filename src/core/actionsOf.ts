/** The plain actions that a module's creators return; requests and asynchronous actions are left out. */
export type ActionsOf<Module> = {
  [Name in keyof Module]: Module[Name] extends (...args: never[]) => infer Result
    ? Extract<Result, { type: string }>
    : never
}[keyof Module]
