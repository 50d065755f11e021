import type { ContentVisibility, FanficInfo, OriginalInfo } from "@/features/content/records";
import type { ContentSearchItem } from "@/features/search/records";
import type { ContentCategory } from "@/lib/contentCategory";
import type { ImageSet } from "@/lib/ImageSet";

export type ModerationInfo = {
  /** "grace_period" and "grace_period_with_image_censor" give the author time to mend the work. */
  moderationStatus: string;
  blockedType?: string;
  blockedReason?: string;
  blockedAt?: string;
  gracePeriodExpiresAt?: string;
};

/** One registered work of the signed-in author. `sourceId` is the story's or character's own id. */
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
/** An unregistered story; its `_id` opens the builder. */
export type TempStory = Draft & { portraitImage?: ImageSet };
/** An unregistered character; the builder wants the draft's id and the character's. */
export type CharacterDraft = Draft & { characterId: string };

/** Whether a work's release was asked for already. */
export type ReleaseRequestStatus = { alreadyAppeared: boolean };
/** An author's answer to a sanction, with photos that show what was mended. */
export type ReleaseRequest = { description: string; images?: string[] };

/** Where the builder begins. */
export type BuilderConfig =
  | { type: "new" }
  | { type: "edit"; target: ContentCategory; sourceId: string }
  | { type: "create"; target: "story"; storyId: string; mode?: "fanfic"; seriesId?: string }
  | { type: "create"; target: "character"; characterId: string; draftId: string };

/** An application to the originals programme. `contentId` is the list entry's `_id`. */
export type OriginalSubmissionInput = {
  contentId: string;
  email: string;
  /** Digits only. */
  phoneNumber: string;
  introduction?: string;
};

/** "approved" and "rejected" are the results that authors are told. */
export type OriginalSubmissionResult = { status: string; email?: string };

/** Sent with the change that makes a fan fiction public. */
export type FanficConsent = { consented: true; isFanfic: true; sourceSeriesId: string };
