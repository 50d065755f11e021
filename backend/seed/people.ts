/** Authors. The first one is the account that signs in. */
export const people = [
  { id: "jiu", name: "서지우", nickname: "지우개가루", introduction: "비 오는 날의 로판을 좋아해요 ☔️" },
  { id: "haneul", name: "문하늘", nickname: "밤하늘서점", introduction: "느리게 쓰지만 끝까지 씁니다" },
  { id: "doyun", name: "강도윤", nickname: "도윤이네작업실", introduction: "현대 판타지 · 헌터물 전문" },
  { id: "sua", name: "윤수아", nickname: "수아의온실", introduction: "식물과 유령이 나오는 이야기" },
  { id: "eunjae", name: "백은재", nickname: "은재", introduction: "무협은 눈으로 마시는 술" },
  { id: "nari", name: "조나리", nickname: "나리나리", introduction: "캐릭터 설정에 진심인 편" },
  { id: "taeo", name: "임태오", nickname: "태오의탐정사무소", introduction: "단서는 늘 첫 문장에 있다" },
  { id: "boram", name: "한보람", nickname: "보람찬하루", introduction: "힐링물만 씁니다 🍵" },
  { id: "siwoo", name: "차시우", nickname: "시우는오늘도", introduction: null },
  { id: "yerin", name: "구예린", nickname: "예린한밤", introduction: "궁중 로맨스와 단팥빵" },
  { id: "minjae", name: "오민재", nickname: "민재의던전일지", introduction: "TRPG 마스터 12년 차" },
  { id: "chaewon", name: "신채원", nickname: "채원의겨울", introduction: "겨울에만 연재하는 사람" },
  { id: "offwork", name: "장미소", nickname: "퇴근하면로판", introduction: "대표님, 이건 취미입니다" },
  {
    id: "potato",
    name: "노은별",
    nickname: "감자캐는중",
    introduction: "밭일 없는 날 씁니다. 요즘 없는 날이 없네요",
  },
  { id: "third", name: "진하람", nickname: "삼회차회귀자", introduction: "이번 생은 스포 없이" },
] as const;

/** The author with a deleted account and remaining works. */
export const DELETED_AUTHOR = "siwoo";

/** Publishes all originals. */
export const OFFICIAL_ACCOUNT = {
  id: "tavio-originals",
  nickname: "타비오오리지널",
  introduction: "타비오와 작가들이 함께 만드는 이야기",
};

/** The account of the scenario `newcomer`. */
export const newcomer = {
  id: "saebom",
  name: "이새봄",
  defaultName: "새봄",
  birth: "2003-04-12",
  gender: "female",
} as const;

/** Works that the signed-in account likes, the latest last. */
export const firstLikes = [
  "dragon-accountant",
  "library-after-hours",
  "summer-orchard",
  "nine-tail-cafe",
  "three-day-assassin",
  "radio-rain",
  "better-clone",
  "muyeong",
  "sohee",
  "jaeha",
  "umbrella",
];
