const slot = (key: string) => `window\\${key}`;

export const windowStorage = {
  get: (key: string): string | undefined => sessionStorage.getItem(slot(key)) ?? undefined,
  set(key: string, text: string) {
    try {
      sessionStorage.setItem(slot(key), text);
    } catch {
      // Full, or switched off: what all windows share has to do, and nothing older.
      sessionStorage.removeItem(slot(key));
    }
  },
};
