import { openStory } from "../seed/stories/openStory";
import { advance } from "../talk/advances";
import { createBlanks } from "../talk/createBlanks";
import { told as forYoung } from "../talk/forYoung";
import { getMove } from "../talk/getMove";
import { isIntimate } from "../talk/isTender";
import { findWayBack } from "../talk/stayWith";
import { isTurnedAside } from "./answerAlone";
import { findScene } from "./findScene";

const BACK = "하던 이야기로 돌아간다";
/** To a refusal, or to somebody who was hurt. */
const MAKE_UP = ["미안하다고 말한다", "한 걸음 물러선다", BACK];
/** After help. */
const WAYS_ON = { story: BACK, unreal: "정말 있었던 일은 아니다" };

/** What the reader may want to say or do after an answer: its last scene knows, even if it was cut short. */
export async function suggestReplies(
  snapshotId: string,
  answer: string,
  { isYoung = false }: { isYoung?: boolean } = {},
): Promise<string[]> {
  const { lead, words } = await openStory(snapshotId);
  const way = findWayBack(answer);
  if (way) return ["조금 더 털어놓는다", WAYS_ON[way]];
  const { fill } = createBlanks({ lead });
  const [last] = [...words.acts.flat(), ...words.afterwards]
    .flatMap((scene) => [scene, ...(typeof scene.plain === "object" ? [scene.plain] : [])])
    .map((scene) => ({ replies: scene.replies, place: findScene(answer, scene) }))
    .sort((a, b) => b.place - a.place);
  if (last && last.place >= 0) {
    const replies = last.replies.map(fill);
    if (!isYoung) return replies;
    const plain = replies.filter(
      (reply) => getMove(reply) !== "touch" && !advance.test(reply) && !isIntimate(reply),
    );
    return plain.length ? plain : [BACK];
  }
  if (answer === forYoung.age) return [BACK];
  return isTurnedAside(words, answer) ? MAKE_UP : [];
}
