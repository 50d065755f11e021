import type { BadgeRank } from "@/features/userProfile/records";

/** What badges count. */
export type BadgeAction = "talk" | "ending" | "like" | "comment" | "attendance" | "story" | "friend";

type Badge = {
  id: string;
  picture: string;
  rank: BadgeRank;
  title: string;
  /** The base and the shine of an animated title. */
  colors?: string[];
  description: string;
  /** None: the badge can no longer be earned. */
  action?: BadgeAction;
  goal: number;
  pebbits: number;
};

const id = (number: number) => `68f1a0c2b7d93e5401a0c0${number.toString(16).padStart(2, "0")}`;

export const badges = {
  firstTalk: {
    id: id(1),
    picture: "talk_n",
    rank: "N",
    title: "첫인사",
    description: "대화 10번 나누기",
    action: "talk",
    goal: 10,
    pebbits: 20,
  },
  hundredTalks: {
    id: id(2),
    picture: "talk_r",
    rank: "R",
    title: "말문이 트인 사람",
    description: "대화 100번 나누기",
    action: "talk",
    goal: 100,
    pebbits: 50,
  },
  thousandTalks: {
    id: id(3),
    picture: "talk_sr",
    rank: "SR",
    title: "천 마디 이야기꾼",
    description: "대화 1,000번 나누기",
    action: "talk",
    goal: 1000,
    pebbits: 200,
  },
  tenThousandTalks: {
    id: id(4),
    picture: "talk_ssr",
    rank: "SSR",
    title: "만 마디 수다왕",
    colors: ["#FF4D83", "#FFD6E2"],
    description: "대화 10,000번 나누기",
    action: "talk",
    goal: 10_000,
    pebbits: 1000,
  },
  firstEnding: {
    id: id(5),
    picture: "ending_n",
    rank: "N",
    title: "마지막 장",
    description: "처음으로 엔딩 보기",
    action: "ending",
    goal: 1,
    pebbits: 30,
  },
  fiveEndings: {
    id: id(6),
    picture: "ending_r",
    rank: "R",
    title: "갈림길 탐험가",
    description: "서로 다른 엔딩 5개 보기",
    action: "ending",
    goal: 5,
    pebbits: 100,
  },
  fiftyEndings: {
    id: id(7),
    picture: "ending_sr",
    rank: "SR",
    title: "엔딩 수집가",
    description: "서로 다른 엔딩 50개 보기",
    action: "ending",
    goal: 50,
    pebbits: 500,
  },
  tenLikes: {
    id: id(8),
    picture: "like_n",
    rank: "N",
    title: "하트 한 줌",
    description: "작품에 좋아요 10번 누르기",
    action: "like",
    goal: 10,
    pebbits: 20,
  },
  thirtyLikes: {
    id: id(9),
    picture: "like_r",
    rank: "R",
    title: "하트 한 바구니",
    description: "작품에 좋아요 30번 누르기",
    action: "like",
    goal: 30,
    pebbits: 50,
  },
  firstComment: {
    id: id(10),
    picture: "write_n",
    rank: "N",
    title: "첫 감상",
    description: "첫 댓글 남기기",
    action: "comment",
    goal: 1,
    pebbits: 20,
  },
  thirtyComments: {
    id: id(11),
    picture: "write_r",
    rank: "R",
    title: "다정한 독자",
    description: "댓글 30개 남기기",
    action: "comment",
    goal: 30,
    pebbits: 100,
  },
  threeStories: {
    id: id(12),
    picture: "write_sr",
    rank: "SR",
    title: "느린 만년필",
    description: "내 이야기 3편 공개하기",
    action: "story",
    goal: 3,
    pebbits: 300,
  },
  weekOfAttendance: {
    id: id(13),
    picture: "attendance_n",
    rank: "N",
    title: "일주일 도장",
    description: "출석 7번 하기",
    action: "attendance",
    goal: 7,
    pebbits: 50,
  },
  monthOfAttendance: {
    id: id(14),
    picture: "attendance_r",
    rank: "R",
    title: "한 달 개근",
    description: "출석 30번 하기",
    action: "attendance",
    goal: 30,
    pebbits: 150,
  },
  firstFriend: {
    id: id(15),
    picture: "friend_n",
    rank: "N",
    title: "반가운 손님",
    description: "친구 1명 초대하기",
    action: "friend",
    goal: 1,
    pebbits: 50,
  },
  tenFriends: {
    id: id(16),
    picture: "friend_r",
    rank: "R",
    title: "우리 동네 반장",
    description: "친구 10명 초대하기",
    action: "friend",
    goal: 10,
    pebbits: 300,
  },
  nightOwl: {
    id: id(17),
    picture: "night_r",
    rank: "R",
    title: "새벽 올빼미",
    description: "한여름 밤의 독서회에서 받은 배지",
    goal: 1,
    pebbits: 50,
  },
} satisfies Record<string, Badge>;

export type BadgeType = keyof typeof badges;

export const findBadge = (type: unknown): Badge | undefined =>
  typeof type === "string" && Object.hasOwn(badges, type) ? badges[type as BadgeType] : undefined;

/** The badges beside the nicknames, by user id. */
export const wornBadges: Record<string, BadgeType> = {
  minto: "tenThousandTalks",
  ropan: "fiftyEndings",
  yagan: "nightOwl",
  bokja: "monthOfAttendance",
  wollu: "tenLikes",
  haneul: "threeStories",
};

/** Badges of the signed-in account, newest first. */
export const firstEarned: BadgeType[] = [
  "hundredTalks",
  "weekOfAttendance",
  "nightOwl",
  "tenLikes",
  "firstEnding",
  "firstTalk",
];
