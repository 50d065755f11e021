import type { StartingSet } from "@/features/content/records";
import type { StorySeed } from "../../seed/stories";

const getPlayGuide = ({ lead, tags }: StorySeed) => `${lead}와 함께 이야기를 써 내려가 보세요.

• 대사는 "따옴표" 안에, 행동은 그대로 써 주세요.
• 막히면 추천 답변을 눌러 보세요. 고쳐서 보내도 좋아요.
• 답변이 아쉬우면 다시 받아 보고, 마음에 드는 쪽으로 이어 가세요.
• '${tags[0]}'에 관한 선택은 결말을 바꿔요.
• 같은 질문도 관계가 달라지면 다른 대답을 들어요.
• 중요한 약속은 유저 노트에 적어 두면 잊지 않아요.

결말은 하나가 아니에요. 서두르지 마세요.`;

const FIRST_WORDS = ["여기가... 맞나요?", "*아무 말 없이 주위를 둘러본다*", '"당신이 저를 부른 사람인가요?"'];

/** The ways into a story; originals have a second one. */
export function createStartingSets(seed: StorySeed): StartingSet[] {
  const { id, lead, prologue, isOriginal } = seed;
  const first: StartingSet = {
    _id: `${id}-set-1`,
    baseSetId: `${id}-base-1`,
    name: "처음부터",
    initialMessages: [prologue],
    playGuide: getPlayGuide(seed),
    replySuggestions: FIRST_WORDS,
  };
  if (!isOriginal) return [first];
  const second = `그로부터 석 달 뒤. 계절이 바뀌었고, 문 앞에는 ${lead}의 글씨로 된 쪽지가 놓여 있었다.\n\n"기다렸어. 이번에는 네가 먼저 말해 줘."`;
  return [
    first,
    { ...first, _id: `${id}-set-2`, baseSetId: `${id}-base-2`, name: "석 달 뒤", initialMessages: [second] },
  ];
}
