import type { ModerationInfo } from "@/features/myContent/records";
import type { WorkDraft } from "../areas/builder/drafts";
import type { WorkText } from "../areas/builder/WorkText";
import type { StoredStory } from "../areas/content/catalogue";

type Sanction = Pick<ModerationInfo, "moderationStatus" | "blockedType" | "blockedReason"> & {
  hoursAgo: number;
  appeal?: string;
};

export type OwnWork = Partial<StoredStory> & {
  sanction?: Sanction;
  /** The application as an original; null while it is reviewed. */
  application?: "approved" | "rejected" | null;
  isConverted?: boolean;
  wasPublic?: boolean;
};

/** Works of the signed-in account in the scenario `creator`, one for each state. */
export const ownStories: Record<string, OwnWork> = {
  "snow-train": {},
  "tidal-mermaid": { visibility: "linkonly", wasPublic: true },
  "class-3-7": { visibility: "private", wasPublic: true },
  "winter-duke-spring": {
    visibility: "private",
    fanfic: { isFanfic: true, sourceSeriesId: "late-letters" },
  },
  // In another author's series.
  "dungeon-chef": {},
  "velvet-contract": { isConverted: true },

  "forest-clinic": { original: { isOriginal: true, isEditBlocked: true } },
  "mars-farm": { visibility: "private" },
  "witch-apartment": { visibility: "private", application: null },
  "melody-thief": { visibility: "private", application: "approved" },
  "summer-orchard": { visibility: "private", application: "rejected" },
  "moon-mine": { visibility: "private", original: { isOriginal: false, isBlocked: true } },

  "ghost-greenhouse": {
    sanction: {
      moderationStatus: "grace_period",
      blockedType: "저작권 침해",
      blockedReason: "3화 첫머리의 노랫말이 다른 사람의 곡에서 그대로 옮겨졌어요. 지우거나 새로 써 주세요.",
      hoursAgo: 5,
    },
  },
  "radio-rain": {
    sanction: {
      moderationStatus: "grace_period_with_image_censor",
      blockedType: "광고 및 홍보",
      blockedReason: "표지와 소개에 바깥 사이트 주소가 적혀 있어요.",
      hoursAgo: 9,
    },
  },
  "time-laundry": {
    status: "blocked",
    sanction: {
      moderationStatus: "standard",
      blockedType: "개인정보 노출",
      blockedReason:
        "등장인물의 전화번호가 실제로 쓰이는 번호예요. 걸려 온 전화가 하루 서른 통이 넘는다고 해요.",
      hoursAgo: 50,
    },
  },
  "contract-florist": {
    status: "blocked",
    sanction: {
      moderationStatus: "standard",
      blockedType: "도배 및 중복 게시",
      blockedReason: "같은 작품이 다른 이름으로 두 번 올라왔어요.",
      hoursAgo: 80,
      appeal: "먼저 올린 작품을 지웠어요. 확인 부탁드려요.",
    },
  },
};

/** Newest first. */
export const ownDrafts: (Pick<WorkDraft, "type"> & { hoursAgo: number; text: Partial<WorkText> })[] = [
  {
    type: "story",
    hoursAgo: 3,
    text: {
      name: "첫눈이 오면 전화하기로 했는데",
      teaser: "십 년 전 약속을 기억하는 쪽이 먼저 전화한다. 올해 첫눈은 새벽 세 시에 왔다.",
      situation: "나는 아직 그 번호를 지우지 못했다.",
      opening: "창밖이 하얗다. 전화기가 한 번, 울리다 끊긴다.",
    },
  },
  { type: "story", hoursAgo: 52, text: {} },
  {
    type: "character",
    hoursAgo: 27,
    text: { name: "뱃사공 오월", teaser: "강 건너까지만 데려다준다. 돌아오는 길은 묻지 않는다." },
  },
];
