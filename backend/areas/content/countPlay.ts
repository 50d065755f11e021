import type { World } from "../../world";

/** Each answer that a work has given counts, in whatever kind of room. */
export function countPlay({ catalogue: { stories, characters } }: World, workId: string) {
  const work = stories.get(workId) ?? characters.get(workId);
  if (work) work.totalMessageCount += 1;
}
