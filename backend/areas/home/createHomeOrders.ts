import { genreNavigations } from "./genres";

/** In which order each person wants the genres of the story home. */
export function createHomeOrders() {
  const orders = new Map<string, string[]>();
  return {
    of(userId: string | undefined) {
      const order = orders.get(userId ?? "");
      if (!order) return genreNavigations;
      return order
        .flatMap((id) => genreNavigations.find(({ pageId }) => pageId === id) ?? [])
        .map((genre, index) => ({ ...genre, index }));
    },
    /** Takes each genre exactly once, else nothing. */
    choose(userId: string, pageIds: unknown): boolean {
      const ids = Array.isArray(pageIds) ? pageIds.map(String) : [];
      const isWhole =
        ids.length === genreNavigations.length &&
        genreNavigations.every(({ pageId }) => ids.includes(pageId));
      if (isWhole) orders.set(userId, ids);
      return isWhole;
    },
  };
}
