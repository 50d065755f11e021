const PREFIX = "device\\";
const slot = (key: string) => PREFIX + key;

export const deviceStorage = {
  get: (key: string): string | undefined => localStorage.getItem(slot(key)) ?? undefined,
  set: (key: string, value: string) => localStorage.setItem(slot(key), value),
  remove: (key: string) => localStorage.removeItem(slot(key)),
  /** Calls back when another tab has changed something here, until the returned function is called. */
  watchOtherTabs(onChange: () => void): () => void {
    const hear = ({ key }: StorageEvent) => (key ?? PREFIX).startsWith(PREFIX) && onChange();
    // A page that the browser had put away heard nothing meanwhile.
    const wake = ({ persisted }: PageTransitionEvent) => persisted && onChange();
    window.addEventListener("storage", hear);
    window.addEventListener("pageshow", wake);
    return () => {
      window.removeEventListener("storage", hear);
      window.removeEventListener("pageshow", wake);
    };
  },
};
