const slot = (key: string) => `device\\${key}`;

export const deviceStorage = {
  get: (key: string): string | undefined => localStorage.getItem(slot(key)) ?? undefined,
  set: (key: string, value: string) => localStorage.setItem(slot(key), value),
  remove: (key: string) => localStorage.removeItem(slot(key)),
};
