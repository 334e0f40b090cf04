/** Says in the log what went wrong, never with what: requests, names and tokens stay out of it. */
export const logProblem = (what: string, error?: unknown) =>
  console.warn(what, error instanceof Error ? error.message : '');
