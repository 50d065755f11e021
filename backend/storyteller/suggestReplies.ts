import { openStory } from "../seed/stories/openStory";
import { createBlanks } from "../talk/createBlanks";
import { findScene } from "./findScene";

/** To a refusal, or to somebody who was hurt. */
const WAYS_ON = ["미안하다고 말한다", "한 걸음 물러선다", "하던 이야기로 돌아간다"];

/** What the reader may want to say or do after an answer: its last scene knows, even if it was cut short. */
export async function suggestReplies(snapshotId: string, answer: string): Promise<string[]> {
  const { lead, words } = await openStory(snapshotId);
  const { fill } = createBlanks({ lead });
  const [last] = [...words.acts.flat(), ...words.afterwards]
    .map((scene) => ({ replies: scene.replies, place: findScene(answer, scene) }))
    .sort((a, b) => b.place - a.place);
  if (last && last.place >= 0) return last.replies.map(fill);
  return [...words.hurt, ...(words.refusals ?? []).flatMap(([, lines]) => lines)].includes(answer)
    ? WAYS_ON
    : [];
}
