import type { ContentVisibility } from "@/features/content/records";

type StoryPage = {
  /** The newest version. */
  update?: { version: number; note?: string; daysAgo: number };
  /** A third first message for the same scenes. */
  thirdWay?: { name: string; opening: string; replies: string[] };
  hasClosedComments?: boolean;
  hasNoPortrait?: boolean;
};

const coach = `마부는 성이 보이기 전부터 말수가 줄었다.

사흘 길이었다. 첫날에는 노래를 불렀고, 둘째 날에는 말 이름을 하나씩 가르쳐 주었다. 앞이 보리, 뒤가 귀리. 귀리는 오른쪽 귀를 긁어 주면 언덕을 두 배로 빨리 오른다고 했다. 셋째 날 아침, 눈이 바퀴살까지 차오르자 그는 노래를 멈추고 말발굽에 양말을 신겼다.

"소리가 나면 안 되거든요." 그가 입김으로 말했다. "여기서부터는."

"누가 듣는데요?"

마부는 대답 대신 고삐의 방울을 떼어 주머니에 넣었다. 주머니 안에서도 한 번 울렸다. 그가 주머니를 꼭 쥐고 미안한 얼굴을 했다. 나한테가 아니라 산 너머를 보고.

---

길가에 돌기둥이 서 있었다. 영지의 경계라고 했다. 기둥마다 글씨가 새겨져 있었는데, 눈에 반쯤 묻혀 한 줄씩만 읽혔다.

첫 번째 기둥. *천천히.*

두 번째 기둥. *조금 더 천천히.*

세 번째 기둥에는 글씨 대신 손바닥 자국이 있었다. 어른 손 하나, 그 옆에 아이 손 하나. 마부가 모자를 벗어 그 앞을 지났다. 나도 고개를 숙였다. 왜 그랬는지는 모르겠다.

"마님." 그가 처음으로 나를 그렇게 불렀다. "계약서는 읽으셨지요?"

"첫 장은요."

"그럼 됐습니다." 그는 고삐를 고쳐 쥐었다. "밤에 잠이 없으시다지요. 북부에 그런 분이 오시기를 다들 오래 기다렸습니다."

여섯 해째 못 자는 밤을 누가 기다렸다는 말은 처음 들었다.

---

성에는 불이 하나도 켜져 있지 않았다. 굴뚝 스물네 개 가운데 하나에서만 연기가 올랐다. 부엌일 거라고, 거기만은 잠드는 법이 없다고 마부가 말했다.

그는 내 가방을 내려 주고 한참을 서 있었다. 품에서 종이 꾸러미가 나왔다. 군고구마였다. 세 개.

"하나는 마님 것, 하나는 집사 것. 나머지는," 그가 제일 큰 것을 가리켰다. "깨시면 드리세요. 전하께서 어릴 때부터 좋아하셨습니다."

"언제 깨시는데요?"

보리가 콧김을 뿜었다. 마부는 귀리의 오른쪽 귀를 긁었고, 마차는 소리 없이 돌아갔다. 바퀴 자국이 눈에 덮이는 데는 숨을 열 번 쉬는 시간이면 충분했다.

문이 안쪽에서 열렸다. 촛대를 든 집사가 손가락부터 입술에 갖다 대었다.

"조용히 들어오십시오, 마님. 전하께서 주무십니다. 석 달째요."

손안에서 고구마가 아직 뜨거웠다.`;

export const pages: Record<string, StoryPage> = {
  "winter-duke": {
    update: {
      version: 4,
      note: "마부와 함께 오는 길이 새로 생겼어요. 사흘 길이고, 군고구마가 세 개 나옵니다.\n말 이름이 바뀌던 실수를 바로잡았습니다. 귀리에게 사과했어요.",
      daysAgo: 6,
    },
    thirdWay: {
      name: "마차를 타고 사흘",
      opening: coach,
      replies: ["고구마를 품에 넣고 들어간다", '"…깨우면 어떻게 되는데요?"', "양말 바람으로 한 발 내딛는다"],
    },
  },
  "orbit-letters": {
    update: { version: 2, note: "새로운 편지 세 통과 숨은 결말이 추가됐어요.", daysAgo: 11 },
  },
  "forest-clinic": {
    update: { version: 3, note: "진료 기록 형식이 바뀌어 업데이트가 필요해요.", daysAgo: 4 },
  },
  "ghost-greenhouse": {
    update: { version: 2, note: "여럿이 함께 읽는 장면이 새로 들어왔어요.", daysAgo: 2 },
  },
  "gate-janitor": { update: { version: 2, daysAgo: 23 } },
  "silent-opera": { hasClosedComments: true },
  "excuse-shop": { hasNoPortrait: true },
};

type Edition = { id: string; of: string; name: string; status?: string; visibility?: ContentVisibility };

/** Drafts and first versions with the texts of another story. Only links lead to them. */
export const editions: Edition[] = [
  { id: "winter-duke-first", of: "winter-duke", name: "북부 대공은 겨울잠을 잔다 (초판)", status: "deleted" },
  { id: "demon-lawyer-uncut", of: "demon-lawyer", name: "악마의 국선변호인: 무삭제판", status: "blocked" },
  {
    id: "orbit-letters-draft",
    of: "orbit-letters",
    name: "궤도 우체국 외전 (쓰는 중)",
    visibility: "private",
  },
  {
    id: "night-exchange-preview",
    of: "night-exchange",
    name: "끊지 마세요, 교환입니다 (먼저 읽기)",
    visibility: "linkonly",
  },
];
