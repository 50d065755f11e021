import type { World } from "../../world";

/** Counts an answer in any kind of chat. */
export function countPlay({ catalogue: { stories, characters } }: World, workId: string) {
  const work = stories.get(workId) ?? characters.get(workId);
  if (work) work.totalMessageCount += 1;
}
