export type SeriesSeed = {
  id: string;
  author: string;
  name: string;
  description?: string;
  stories: string[];
  fanfics?: string[];
  isOriginal?: boolean;
  isPublished?: boolean;
  /** By default the series shows the cover of its header or first story. */
  hasNoCover?: boolean;
  /** The part of a cover at the top of the page. */
  header?: { story: string; top: number };
  followers: number;
};

export const series: SeriesSeed[] = [
  {
    id: "late-letters",
    author: "haneul",
    name: "늦게 도착하는 것들",
    description: "답장이 늦는 사람들의 이야기. 성에서도, 궤도에서도, 전화국에서도 편지는 늦게 온다.",
    stories: ["winter-duke", "orbit-letters", "night-exchange", "library-after-hours"],
    fanfics: ["winter-duke-spring"],
    isOriginal: true,
    header: { story: "orbit-letters", top: 250 },
    followers: 18_420,
  },
  {
    id: "palace-supper",
    author: "yerin",
    name: "궁궐의 밤참",
    description: "밤이 되면 궁에서는 소문보다 냄새가 먼저 돈다.",
    stories: ["royal-chef-ghost", "royal-historian", "moon-embroidery", "pawned-badge", "plum-blossom-exile"],
    header: { story: "plum-blossom-exile", top: 470 },
    followers: 6_310,
  },
  {
    id: "after-the-quest",
    author: "minjae",
    name: "용사들은 퇴직금을 받는다",
    description: "마왕을 쓰러뜨린 다음 날부터의 생활.",
    stories: ["hero-pension", "dungeon-chef", "dragon-accountant", "assassin-babysitter"],
    header: { story: "dragon-accountant", top: 130 },
    followers: 4_975,
  },
  {
    id: "small-hours",
    author: "taeo",
    name: "새벽 세 시의 신호",
    description: "불이 켜진 곳은 하나뿐이고, 그곳에서 누군가 무전을 듣는다.",
    stories: ["midnight-convenience", "lighthouse-42", "unknown-uncle", "frozen-detective"],
    header: { story: "lighthouse-42", top: 100 },
    followers: 3_280,
  },
  {
    id: "first-lines",
    author: "potato",
    name: "첫 줄이 이상한 이야기",
    description: "작가 일곱이 첫 문장 하나씩을 모자에 넣고 뽑았다. 제 것을 뽑은 사람은 없었다.",
    stories: [
      "bathhouse-whale",
      "ex-team-leader",
      "murim-helpline",
      "dog-says-sorry",
      "zombie-stew",
      "polite-best-friend",
      "blind-referee",
      "new-year-bow",
      "better-clone",
      "excuse-shop",
      "three-day-assassin",
      "cutlet-day",
    ],
    header: { story: "zombie-stew", top: 190 },
    followers: 1_870,
  },
  {
    id: "red-night",
    author: "yerin",
    name: "붉은 밤",
    description: "해가 지면 계약이 시작된다.",
    stories: ["blood-moon-count"],
    isOriginal: true,
    followers: 2_140,
  },
  {
    id: "untitled-fog",
    author: "haneul",
    name: "안개 공책",
    stories: [],
    isPublished: false,
    followers: 0,
  },
  {
    id: "weather-ledger",
    author: "haneul",
    name: "날씨 장부",
    description: "그날의 날씨를 산 사람과 판 사람.",
    stories: ["tailor-of-fog"],
    isPublished: false,
    hasNoCover: true,
    followers: 0,
  },
];

/** Series of the signed-in account in the scenario `creator`. */
export const ownSeries: SeriesSeed[] = [
  {
    id: "slow-lines",
    author: "jiu",
    name: "느린 노선 안내",
    description: "가장 늦게 도착하는 열차와 배를 타는 사람들.",
    stories: ["snow-train", "tidal-mermaid"],
    header: { story: "tidal-mermaid", top: 420 },
    followers: 128,
  },
  {
    id: "forest-hours",
    author: "jiu",
    name: "숲의 진료 시간",
    description: "접수는 해가 뜨기 전에, 처방은 잎이 마르기 전에.",
    stories: ["forest-clinic"],
    isOriginal: true,
    followers: 2_064,
  },
  {
    id: "back-row",
    author: "jiu",
    name: "맨 뒷줄",
    stories: ["class-3-7"],
    isPublished: false,
    hasNoCover: true,
    followers: 0,
  },
];
