import { loadStory } from "../seed/stories/loadStory";
import type { StoryScene, StoryWords } from "../seed/stories/StoryWords";
import { createTemplate, getFingerprint, shuffle } from "./texts";

/** Where a text contains a scene for the last time, or -1. */
export const findScene = (text: string, scene: StoryScene) => text.lastIndexOf(getFingerprint(scene.text));

export const listScenes = ({ acts, afterwards }: StoryWords): StoryScene[] => [...acts.flat(), ...afterwards];

type Options = { previousText: string; count: number; roomId: string };

/** Chooses the next scenes: act by act, then those of `afterwards`, which repeat in the end. */
export function chooseScenes({ acts, afterwards }: StoryWords, { previousText, count, roomId }: Options) {
  const story = acts.flatMap((act, index) =>
    index === acts.length - 1 ? act : shuffle(act, `${roomId} act ${index}`),
  );
  const getPosition = (scene: StoryScene) => findScene(previousText, scene);
  const isNew = (scene: StoryScene) => getPosition(scene) < 0;
  const isOver = afterwards.length > 0 && !story.some(isNew);
  const scenes = isOver ? afterwards : story;
  const newScenes = scenes.filter(isNew);
  const next = newScenes.length ? newScenes : [...scenes].sort((a, b) => getPosition(a) - getPosition(b));
  return {
    texts: next.slice(0, count).map(({ text }) => text),
    /** All acts are told. */
    isOver,
    /** No new scene is left after these. */
    isLast: isOver && newScenes.length <= count,
  };
}

const REPLIES_TO_REFUSAL = ["미안하다고 말한다", "한 걸음 물러선다", "하던 이야기로 돌아간다"];

/** Suggests the replies of the answer's last scene. */
export async function suggestStoryReplies(snapshotId: string, answer: string): Promise<string[]> {
  const { lead, words } = await loadStory(snapshotId);
  const { fill } = createTemplate({ lead });
  const [last] = listScenes(words)
    .map((scene) => ({ replies: scene.replies, position: findScene(answer, scene) }))
    .sort((a, b) => b.position - a.position);
  if (last && last.position >= 0) return last.replies.map(fill);
  const refusals = (words.refusals ?? []).flatMap(([, answers]) => answers);
  return [...words.attack, ...refusals].includes(answer) ? REPLIES_TO_REFUSAL : [];
}
