/**
 * As `throwOnError`: a first load that fails goes to the nearest error boundary; a later one leaves on screen what
 * is there. Lint asks for it wherever a query may throw.
 */
export const throwWithoutData = (_error: Error, query: { state: { data?: unknown } }) =>
  query.state.data === undefined;
