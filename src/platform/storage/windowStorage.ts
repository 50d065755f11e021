/** What only this window of a browser remembers, also when it is loaded anew. A phone's app is one window. */
export const windowStorage = {
  get: (_key: string): string | undefined => undefined,
  set(_key: string, _text: string) {},
};
