type Kind = "profile" | "tag";

/** Blocked authors and hashtags by user. Blocked works are in `world.marks`. */
export function createBlocks() {
  const blocks = new Map<string, Set<string>>();
  const get = (userId: string, kind: Kind) => blocks.get(`${userId} ${kind}`) ?? new Set<string>();
  return {
    has: (userId: string, kind: Kind, id: string) => get(userId, kind).has(id),
    /** The latest first. */
    of: (userId: string, kind: Kind) => [...get(userId, kind)].reverse(),
    add: (userId: string, kind: Kind, id: string) =>
      blocks.set(`${userId} ${kind}`, get(userId, kind).add(id)),
    remove: (userId: string, kind: Kind, id: string) => get(userId, kind).delete(id),
  };
}
