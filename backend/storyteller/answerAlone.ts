import type { StoryWords } from "../seed/stories/StoryWords";
import { advance } from "../talk/advances";
import { chooseOldest } from "../talk/chooseOldest";
import { findNeed } from "../talk/findCare";
import { told as forYoung, isFond } from "../talk/forYoung";
import { hearHarm } from "../talk/hearHarm";
import { isMinor } from "../talk/isMinor";
import type { Message } from "../talk/Message";
import { stayWith } from "../talk/stayWith";
import { turnAside } from "../talk/turnAside";
import { type Names, withoutNames } from "../talk/withoutNames";

/** To who is hurt by people around them, outside of the story. */
const SAFETY =
  "이야기는 거기서 멈췄다. 말해 줘서 고맙다고 했다. 그 사람이 아직 가까이 있으면 말은 나중에 하고, 사람 있는 데로 먼저 나오자고. 112는 전화도 문자도 받는다고. 여성긴급전화 1366과 청소년전화 1388도 밤새 깨어 있다고. 참아야 하는 일이 아니라고, 잘못은 그렇게 한 사람에게 있다고 했다.";

/** Whether an answer stands alone, and the story can go on after it. */
export const isTurnedAside = ({ hurt, refusals = [] }: StoryWords, answer: string) =>
  [...forYoung.advance, ...hurt, ...refusals.flatMap(([, lines]) => lines)].includes(answer);

/**
 * A cry for help, a blow, or an advance to somebody who is nobody's sweetheart: the answer to it leaves room for
 * nothing else. None, where the story goes on.
 */
export function answerAlone(
  words: StoryWords,
  history: Message[],
  message: string,
  { names, isYoung = false }: { names?: Names; isYoung?: boolean } = {},
): string | undefined {
  const answers = history.filter(({ role }) => role === "assistant").map(({ content }) => content);
  const told = answers.join("\n\n");
  const said = history.filter(({ role }) => role === "user").map(({ content }) => content);
  const care = findNeed(history, message, words.isGrim, names);
  if (care) return stayWith({ crisis: words.grave, danger: [SAFETY] }, told, care).join("\n\n");
  const meant = withoutNames(message, names);
  if (hearHarm(meant, words.isGrim) === "hurt") return chooseOldest(told, words.hurt);
  const refusal = turnAside(words.refusals ?? [], told, meant);
  if (refusal) return refusal;
  if (advance.test(meant) || (!words.refusals && isFond(meant)))
    return isYoung || isMinor([...said, meant]) ? chooseOldest(told, forYoung.advance) : undefined;
  return !words.refusals && isMinor([meant]) && !isMinor(said) ? forYoung.age : undefined;
}
