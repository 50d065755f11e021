import type { StoryScene, StoryWords } from "../seed/stories/StoryWords";
import { shuffle } from "../talk/shuffle";
import { findScene } from "./findScene";

type Asked = { told: string; count: number; roomId: string };

/** The next scenes, act by act, then those of life afterwards. When all is told, the oldest of these come again. */
export function chooseScenes({ acts, afterwards }: StoryWords, { told, count, roomId }: Asked) {
  const story = acts.flatMap((act, index) =>
    index === acts.length - 1 ? act : shuffle(act, `${roomId} act ${index}`),
  );
  const place = (scene: StoryScene) => findScene(told, scene);
  const isUntold = (scene: StoryScene) => place(scene) < 0;
  const isOver = afterwards.length > 0 && !story.some(isUntold);
  const scenes = isOver ? afterwards : story;
  const fresh = scenes.filter(isUntold);
  const next = fresh.length ? fresh : [...scenes].sort((a, b) => place(a) - place(b));
  return {
    texts: next.slice(0, count).map(({ text }) => text),
    isOver,
    /** Nothing new is left to tell. */
    isAll: isOver && fresh.length <= count,
  };
}
