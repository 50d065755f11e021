import { genreNavigations } from "./genres";

/** Each user's order of the story home's pages. */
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
    /** Saves the order if it contains each page once. Returns whether it is valid. */
    choose(userId: string, pageIds: unknown): boolean {
      const ids = Array.isArray(pageIds) ? pageIds.map(String) : [];
      const isValid =
        ids.length === genreNavigations.length &&
        genreNavigations.every(({ pageId }) => ids.includes(pageId));
      if (isValid) orders.set(userId, ids);
      return isValid;
    },
  };
}
