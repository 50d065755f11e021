export type PartySeed = {
  id: string;
  storyId: string;
  title: string;
  /** A reader's or an author's id. */
  host: string;
  model: string;
  members: number;
  places: number;
};

/** Parties that wait for more people, newest first. */
export const parties: PartySeed[] = [
  {
    id: "party-socks",
    storyId: "winter-duke",
    title: "양말 신고 들어오세요. 전하 깨우면 벌칙으로 자장가",
    host: "minto",
    model: "river",
    members: 3,
    places: 5,
  },
  {
    id: "party-turnip",
    storyId: "winter-duke",
    title: "순무밭 살리기 원정대 (초보 환영, 말 잘 듣는 분)",
    host: "ropan",
    model: "breeze",
    members: 2,
    places: 4,
  },
  {
    id: "party-night-watch",
    storyId: "winter-duke",
    title: "불침번 구함. 새벽 두 시부터 네 시까지 안 자는 사람만",
    host: "yagan",
    model: "aurora",
    members: 4,
    places: 6,
  },
  {
    id: "party-contract",
    storyId: "winter-duke",
    title: "계약서 꼼꼼히 읽는 모임",
    host: "angyeong",
    model: "river",
    members: 1,
    places: 3,
  },
  {
    id: "party-kitchen",
    storyId: "winter-duke",
    title: "부엌문으로 몰래 들어가서 우유만 데우고 나올 거예요. 진짜로요. 소금은 안 건드립니다",
    host: "sogeum",
    model: "breeze",
    members: 2,
    places: 6,
  },
  {
    id: "party-spring",
    storyId: "winter-duke",
    title: "봄까지 버티기",
    host: "bokja",
    model: "breeze",
    members: 5,
    places: 6,
  },
  {
    id: "party-rules",
    storyId: "midnight-convenience",
    title: "규칙 하나씩 맡아서 지키기. 어기는 사람이 음료수",
    host: "tansan",
    model: "river",
    members: 3,
    places: 4,
  },
  {
    id: "party-gate",
    storyId: "gate-janitor",
    title: "새벽 4시 조 모집합니다 (빗자루 지참)",
    host: "bangjeon",
    model: "comet",
    members: 2,
    places: 4,
  },
  {
    id: "party-letters",
    storyId: "orbit-letters",
    title: "미래에서 온 편지 같이 뜯어요",
    host: "jiu",
    model: "river",
    members: 3,
    places: 5,
  },
];
