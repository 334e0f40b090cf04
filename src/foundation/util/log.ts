/** Logs a problem with the message of its error. Never pass a name, a token or a request. */
export const logProblem = (message: string, error?: unknown) =>
  console.warn(message, error instanceof Error ? error.message : '');
