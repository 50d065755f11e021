import type { ContentVisibility, FanficInfo, OriginalInfo } from "@/features/content/records";
import type { ContentSearchItem } from "@/features/search/records";
import type { ContentCategory } from "@/lib/contentCategory";
import type { ImageSet } from "@/lib/ImageSet";

export type ModerationInfo = {
  /** "grace_period" and "grace_period_with_image_censor" give the author time to edit the work. */
  moderationStatus: string;
  blockedType?: string;
  blockedReason?: string;
  blockedAt?: string;
  gracePeriodExpiresAt?: string;
};

/** A published work of the signed-in user. `sourceId` is the id of the story or character. */
export type MyContentItem = ContentSearchItem & {
  sourceId: string;
  type: ContentCategory;
  name: string;
  profileImage: ImageSet;
  visibility: ContentVisibility;
  status: string;
  isAdult: boolean;
  isConvertedToAdult: boolean;
  totalMessageCount: number;
  likeCount: number;
  commentCount: number;
  moderationInfo?: ModerationInfo;
  original?: OriginalInfo;
  fanfic?: FanficInfo;
};

type Draft = { _id: string; name?: string; profileImage: ImageSet; updatedAt: string };
export type TempStory = Draft & { portraitImage?: ImageSet };
export type CharacterDraft = Draft & { characterId: string };

/** Whether the release of a work has already been requested. */
export type ReleaseRequestStatus = { alreadyAppeared: boolean };
/** An author's request to release a restricted work, with photos as proof. */
export type ReleaseRequest = { description: string; images?: string[] };

/** What the builder opens. */
export type BuilderConfig =
  | { type: "new" }
  | { type: "edit"; target: ContentCategory; sourceId: string }
  | { type: "create"; target: "story"; storyId: string; mode?: "fanfic"; seriesId?: string }
  | { type: "create"; target: "character"; characterId: string; draftId: string };

/** An application to the originals programme. `contentId` is the list item's `_id`. */
export type OriginalSubmissionInput = {
  contentId: string;
  email: string;
  /** Digits only. */
  phoneNumber: string;
  introduction?: string;
};

/** Authors see the results "approved" and "rejected". */
export type OriginalSubmissionResult = { status: string; email?: string };

/** Sent when a fan fiction becomes public. */
export type FanficConsent = { consented: true; isFanfic: true; sourceSeriesId: string };
