/*
 * Builds the ways in which a reader can begin a story. The first set comes from the prologue, and
 * the optional others are copies of it with their own name, opening and replies.
 */
import { josa } from "es-hangul";
import type { StartingSet } from "@/features/content/records";
import { pages } from "../../seed/stories/pages";
import type { StorySeed } from "../../seed/stories/StorySeed";

const getPlayGuide = ({ lead }: StorySeed) => `${josa(lead, "와/과")} 함께 이야기를 써 내려가 보세요.

• 대사는 "따옴표" 안에, 행동은 그대로 써 주세요.
• 막히면 추천 답변을 눌러 보세요. 고쳐서 보내도 좋아요.
• 답변이 아쉬우면 다시 받아 보고, 마음에 드는 쪽으로 이어 가세요.
• 물건을 건네 보세요. 잊을 만하면 다시 나와요.
• 이름을 알려 주면 이름으로 불러 줘요.
• 중요한 약속은 유저 노트에 적어 두세요.

결말은 하나가 아니에요. 서두르지 마세요.`;

/** Starting points of a story. */
export function createStartingSets(seed: StorySeed): StartingSet[] {
  const { id, prologue, firstReplies, secondWay } = seed;
  const first: StartingSet = {
    _id: `${id}-set-1`,
    baseSetId: `${id}-base-1`,
    name: "처음부터",
    initialMessages: [prologue],
    playGuide: getPlayGuide(seed),
    replySuggestions: firstReplies,
  };
  // Filtering comes before numbering, so the ids stay consecutive even if a way is missing.
  const others = [secondWay, pages[id]?.thirdWay].filter((way) => way !== undefined);
  // The spread of `first` gives each set the same play guide. Index 0 becomes `-set-2`, because
  // the first set holds number 1.
  return [
    first,
    ...others.map(({ name, opening, replies }, index) => ({
      ...first,
      _id: `${id}-set-${index + 2}`,
      baseSetId: `${id}-base-${index + 2}`,
      name,
      initialMessages: [opening],
      replySuggestions: replies,
    })),
  ];
}
