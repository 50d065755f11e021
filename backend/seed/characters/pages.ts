import type { ContentVisibility } from "@/features/content/records";

type CharacterPage = {
  /** The newest version. */
  update?: { version: number; note?: string; daysAgo: number };
  hasClosedComments?: boolean;
};

export const pages: Record<string, CharacterPage> = {
  cassian: {
    update: {
      version: 4,
      daysAgo: 3,
      note: "이제 하루에 네 시간은 깨어 있습니다.\n\n• 산책을 청하면 장갑을 챙깁니다\n• 지난 대화에서 받은 이불을 기억합니다\n• 브람 집사가 가끔 끼어듭니다",
    },
  },
  haeon: { update: { version: 2, daysAgo: 21, note: "사연을 들려주면 다음 방송에서 다시 꺼내 읽어요." } },
  dokgorin: {
    update: { version: 2, daysAgo: 5, note: "말수가 조금 늘었어요. 먼저 안부를 묻기도 해요." },
  },
  belial: { update: { version: 3, daysAgo: 3, note: "계약서 양식이 바뀌어 업데이트가 필요해요." } },
  tina: { update: { version: 7, daysAgo: 9 } },
  grey: { hasClosedComments: true },
};

type Edition = {
  id: string;
  of: string;
  name: string;
  teaser?: string;
  status?: string;
  visibility?: ContentVisibility;
  /** The title of the work that this fan fiction belongs to. */
  fanficOf?: string;
  author?: string;
  hasNoPicture?: boolean;
};

/** Drafts, first versions and fan fiction with the voice of another character. Only links lead to them. */
export const editions: Edition[] = [
  { id: "cassian-first", of: "cassian", name: "카시안 (초판)", status: "deleted" },
  { id: "belial-uncut", of: "belial", name: "벨리알: 진술 번복", status: "blocked" },
  { id: "noa-draft", of: "noa", name: "노아 2호기 (쓰는 중)", visibility: "private" },
  {
    id: "arin-sketch",
    of: "arin",
    name: "아린의 빗자루",
    teaser: "성적은 모르겠고 비행은 1등인 쪽",
    visibility: "linkonly",
    hasNoPicture: true,
  },
  {
    id: "cassian-spring",
    of: "cassian",
    name: "봄의 카시안",
    teaser: "얼음이 녹아서 잘 곳을 잃은 대공",
    visibility: "linkonly",
    fanficOf: "북부 대공은 겨울잠을 잔다: 봄이 오기 전까지 그를 깨우지 마세요",
    author: "potato",
  },
];
