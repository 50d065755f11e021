/** Where it was, or at another address. */
export const restartApp = (path?: string) =>
  path ? window.location.replace(path) : window.location.reload();
