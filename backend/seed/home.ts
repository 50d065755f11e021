/** The home's first banners by genre, best first. */
export const banners: Record<string, [storyId: string, line: string][]> = {
  추천: [
    ["winter-duke", "이번 주 가장 오래 잔 남주\n깨우면 눈이 옵니다"],
    ["midnight-convenience", "다른 건 몰라도\n규칙 4만은 지켜 주세요"],
    ["ex-team-leader", "삼 년 전에 나를 찬 사람이\n오늘부터 결재를 합니다"],
    ["contract-florist", "이번 주 가장 많이 차인 남주\n다음 주 월요일에 또 온대요"],
    ["zombie-stew", "옆집 찌개에 목살이 들어갔다\n숟가락부터 챙기세요"],
    ["unknown-uncle", "읽고 답하지 않으면\n삼촌이 서운해합니다"],
    ["royal-historian", "전하께서 이 배너를 보셨다\n그것도 적었다"],
    ["dog-says-sorry", "운동화 한 짝 때문에\n오 년을 미안해한 개"],
    ["three-day-assassin", "사흘이면 끝낸다더니\n삼 년째 메주를 띄우는 남주"],
  ],
  "로맨스 판타지": [
    ["villainess-bakery", "처형까지 D-100\n오늘의 증거품은 크루아상"],
    ["tidal-mermaid", "물이 빠지기 전에\n39쪽까지만 읽어요"],
    ["empress-audition", "황후가 되는 법은 모르지만\n수프는 끓일 줄 압니다"],
  ],
  "현대 판타지": [
    ["gate-janitor", "헌터님, 벽으로 오지 마세요\n문은 여기 있습니다"],
    ["demon-lawyer", "의뢰인이 이번에는\n진짜로 안 했답니다"],
    ["grandma-sniper", "할머니, 방금 장롱에서\n철컥 소리가 났는데요"],
  ],
};

/** The character home's first banners, best first. */
export const characterBanners: [characterId: string, line: string][] = [
  ["minsanggung", "싱겁다는 말이\n이 집에서는 안부 인사입니다"],
  ["potato13", "물 주고 노래까지 불러 줬더니\n선곡이 별로랍니다"],
  ["groom", "도끼는 문 옆에 세워 둡니다\n떡볶이는 덜 맵게"],
  ["narian", "만조까지 사십 분\n오늘은 네 얘기를 듣고 싶대요"],
  ["model7", "본인 장례식에서\n차를 세 번 권하는 분"],
  ["phantom", "속삭여도 들립니다\n5번 박스석에서"],
];

/** Keywords of the taste settings, by group. */
export const tasteTags: Record<string, string[]> = {
  분위기: ["힐링", "코미디", "애틋", "위로", "일상", "반전", "고딕", "괴담", "몽환"],
  관계: [
    "계약결혼",
    "첫사랑",
    "쌍방구원",
    "비밀연애",
    "어른연애",
    "재회",
    "동거",
    "로코",
    "착각",
    "우정",
    "가족",
    "이웃",
  ],
  인물: ["탐정", "헌터", "암살자", "천마", "귀족", "직장인", "유령", "인외", "동물", "아이돌"],
  소재: ["비밀", "편지", "요리", "두뇌싸움", "생존", "복수", "시간여행", "성장", "청춘", "서커스"],
  배경: ["궁중", "바다", "우주", "던전", "근미래", "극지방"],
};
