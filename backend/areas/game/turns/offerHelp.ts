import { isGoingOn } from "../../../talk/afterCry";
import { findNeed } from "../../../talk/findCare";
import { spokenHelp } from "../../../talk/spokenHelp";
import { type Offers, stayWith } from "../../../talk/stayWith";
import type { GameCard } from "../GameCard";

/** Said to the player: the hero waits. */
const OFFERS: Offers = {
  crisis: [
    "이야기는 여기서 잠깐 멈출게요. 지금 혼자예요? 혼자 있지 말고 가까운 사람 한 명에게 와 달라고 해 주세요. 자살예방 상담전화 109는 밤에도 사람이 받아요. 말이 안 나와도 끊지 않아요. 이야기는 기다려 줘요.",
  ],
  danger: [
    "이야기는 여기서 잠깐 멈출게요. 잘못은 그렇게 한 사람에게 있어요. 지금 위험하면 먼저 그 자리를 벗어나 112에 전화해 주세요. 문자로 보내도 받아요. 여성긴급전화 1366과 청소년전화 1388도 밤새 받아요. 믿을 수 있는 사람에게도 알려 주세요.",
  ],
};

/** To who has asked for the story: no dice are thrown for that. */
const BACK = "이야기는 여기서 이어져요. 힘들면 언제든 다시 멈출게요.";

/** What a player hears who cries for help instead of wishing for something. Nothing, once they have gone on. */
export function offerHelp({ talk, hero }: GameCard, wish?: string): string | undefined {
  const find = (message?: string) => findNeed(talk, message, true, [hero.name]);
  const [before, need] = [find(), find(wish)];
  const told = talk.map(({ content }) => content).join("\n");
  if (wish) talk.push({ role: "user", content: wish });
  if (!need) return before && wish && isGoingOn(wish) ? BACK : undefined;
  const content = stayWith(OFFERS, told, need, spokenHelp).join(" ");
  talk.push({ role: "assistant", content, isHelp: true });
  return content;
}
