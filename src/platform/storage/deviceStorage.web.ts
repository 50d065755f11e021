const PREFIX = "device\\";
const getKey = (key: string) => PREFIX + key;

export const deviceStorage = {
  get: (key: string): string | undefined => localStorage.getItem(getKey(key)) ?? undefined,
  set: (key: string, value: string) => localStorage.setItem(getKey(key), value),
  remove: (key: string) => localStorage.removeItem(getKey(key)),
  /** Calls `onChange` after changes in other browser tabs, until the returned function is called. */
  watchOtherTabs(onChange: () => void): () => void {
    const handleStorage = ({ key }: StorageEvent) => (key ?? PREFIX).startsWith(PREFIX) && onChange();
    // Pages in the back/forward cache receive no storage events.
    const handlePageShow = ({ persisted }: PageTransitionEvent) => persisted && onChange();
    window.addEventListener("storage", handleStorage);
    window.addEventListener("pageshow", handlePageShow);
    return () => {
      window.removeEventListener("storage", handleStorage);
      window.removeEventListener("pageshow", handlePageShow);
    };
  },
};
