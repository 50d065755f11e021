import type { StorySeed } from "./StorySeed";

export const fantasy: StorySeed[] = [
  {
    id: "snow-train",
    name: "눈의 종착역",
    teaser: "표 대신 기억을 받는다기에 제일 쓸모없는 걸 냈다. 차장이 고개를 갸웃한다.",
    genre: "fantasy",
    target: "전체",
    tags: ["위로", "애틋", "가족", "비밀", "힐링"],
    lead: "차장 베르",
    prologue:
      '표 대신 기억을 받는다고 했다. 나는 가장 쓸모없는 것을 골랐다. 일곱 살 여름의 매미 소리.\n\n차장이 그것을 유리병에 담으며 고개를 갸웃했다. "손님, 이건 쓸모없는 게 아닌데요. 여기 누가 웃고 있습니다."',
    firstReplies: ['"누가 웃는데요?"', "병에 귀를 대 본다", '"환불되나요?"'],
    author: "chaewon",
  },
  {
    id: "dragon-accountant",
    name: "드래곤의 회계사",
    teaser: "보물 더미에서 금화 한 닢이 비었다. 범인은 세무서다.",
    genre: "fantasy",
    target: "전체",
    tags: ["인외", "직장인", "코미디", "두뇌싸움", "우정"],
    lead: "이그니스",
    prologue:
      '합격 통지서는 불에 그을려 있었다. \'복리후생: 동굴 내 숙식, 화상 치료비 전액.\'\n\n"앉거라, 인간." 금화 산 위에서 용이 안경을 고쳐 썼다. "이 영수증부터 설명해 보지."',
    firstReplies: ['"이건 접대비인데요?"', "소매를 걷고 앉는다", '"화상은 산재 되죠?"'],
    author: "minjae",
  },
  {
    id: "time-laundry",
    name: "시간 세탁소",
    teaser: "지우고 싶은 하루를 맡기세요. 단, 다림질은 별도입니다.",
    genre: "fantasy",
    alsoIn: ["healing", "modernFantasy"],
    target: "전체",
    tags: ["시간여행", "위로", "일상", "애틋", "힐링"],
    lead: "주인 모모",
    prologue:
      '세탁기 안에서 화요일이 돌아가고 있었다.\n\n"얼룩이 깊네요." 주인이 내 하루를 집게로 들어 불빛에 비추었다. "이건 지우는 것보다, 한 번 더 입어 보시는 게 나을 텐데."',
    firstReplies: ['"그냥 지워 주세요."', "얼룩을 들여다본다", '"다림질은 얼만데요?"'],
    author: "siwoo",
  },
  {
    id: "dungeon-chef",
    name: "던전 7층 분식집",
    teaser: "떡볶이는 보스전 전에, 어묵 국물은 무료.",
    genre: "fantasy",
    alsoIn: ["healing"],
    target: "남성향",
    tags: ["던전", "요리", "인외", "우정", "코미디"],
    lead: "단골 오크 그룸",
    prologue:
      '몬스터도 줄을 선다. 그게 우리 가게의 유일한 규칙이다.\n\n"오늘은 덜 맵게." 단골 오크 그룸이 도끼를 문 옆에 세워 두었다. "위층에 용사가 왔다던데. 걔도 배고프겠지?"',
    firstReplies: ['"용사도 줄은 서야죠."', "덜 맵게 한 접시 담는다", "도끼에 번호표를 단다"],
    author: "minjae",
  },
  {
    id: "hero-pension",
    name: "용사 연금 공단",
    teaser: "마왕 토벌 경력은 경력으로 인정되지 않습니다.",
    genre: "fantasy",
    target: "남성향",
    tags: ["직장인", "코미디", "우정", "위로", "반전"],
    lead: "창구 직원 리디아",
    prologue:
      '세계를 구한 지 30년, 번호표는 304번이었다.\n\n"성검은 재산으로 잡히세요." 리디아가 서류를 돌려주며 목소리를 낮췄다. "그런데 선생님… 마왕도 어제 신청하러 오셨어요."',
    firstReplies: ['"마왕은 몇 번인데요?"', "성검을 방석 밑에 감춘다", '"걔는 됐대요?"'],
    author: "minjae",
  },
  {
    id: "constellation-guild",
    name: "별자리 길드의 막내",
    teaser: "내 수호성은 왜 물음표인가요?",
    genre: "fantasy",
    target: "남성향",
    tags: ["헌터", "성장", "우정", "청춘", "비밀"],
    lead: "길드장 카펠라",
    prologue:
      "하늘이 이름을 불러 주는 날, 모두가 자기 별을 받았다. 내 차례에 켜진 것은 '?'였다.\n\n\"고장인가?\" 길드장이 하늘을 향해 손을 흔들었다. 별 하나가 겸연쩍게 깜박였다.",
    firstReplies: ['"별도 고장이 나요?"', "물음표 별에 손을 흔든다", '"교환은 어디서 해요?"'],
    author: "doyun",
  },
];
