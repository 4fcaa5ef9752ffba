// The browser is for trying the app out: its errors stand in the console.
export const startErrorReports = (_dsn: string) => {};
