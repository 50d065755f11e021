import type { ImageSet } from "@/lib/ImageSet";

export type AgreementType =
  "OPERATION_POLICY" | "IMAGE_GENERATION" | "PLAY_GUIDE" | "PARTY_CHAT_GUIDE" | "PARTY_CHAT_PLAY_GUIDE";

export type BadgeRank = "N" | "R" | "SR" | "SSR";

/** A badge earned by an assignment and shown beside the name. */
export type RepresentativeBadge = {
  url: string;
  title: string;
  /** Up to two colours. With any, the title shimmers. */
  titleColors: string[];
  rank: BadgeRank;
  description: string;
  receivedAt: string;
};

/** `_id` is the profile's id in paths under /profiles, `zorliUid` the account's and `userId` the user's id. */
export type UserProfile = {
  _id: string;
  userId: string;
  zorliUid: string;
  nickname: string;
  introduction?: string | null;
  profileImage?: ImageSet;
  gender?: "m" | "f" | "none";
  birth?: string;
  target?: "male" | "female" | "all";
  service?: string;
  followerCount?: number;
  followingCount?: number;
  isFollowing?: boolean;
  notificationSetting?: { newCharacter?: boolean };
  isCertifiedCreator?: boolean;
  representativeBadge?: RepresentativeBadge | null;
  successAssignmentsCount?: number;
  isNewbie?: boolean;
  hasOnboarding?: boolean;
  canReceiveMarketingPushReward?: boolean;
  isAdultVerificationBlocked?: boolean;
  isAllowSensitiveContents?: boolean;
  uiSetting?: { isEpisodeBubbleEnabled?: boolean };
  pebbitCostGuideDismissal?: {
    situationImage?: boolean;
    characterGenerateSituationImage?: boolean;
    customEndingCardGeneration?: boolean;
    creatorRecommendedMaxOutput?: boolean;
  };
  agreements?: { type: AgreementType; isAgreed: boolean }[];
};

/** Whether the signed-in user follows a profile. */
export type FollowingStatus = { isFollowing: boolean; notificationSetting: { newCharacter: boolean } };

/** An item in the lists of followers and followed users. */
export type FollowEntry = {
  _id: string;
  /** In the list of followers: whether the user follows them, too. */
  followedBack: boolean;
  profile: Pick<
    UserProfile,
    "_id" | "userId" | "zorliUid" | "nickname" | "introduction" | "profileImage" | "isCertifiedCreator"
  >;
};

/** The editable fields of a profile. With a nickname, the request contains the whole form. */
export type ProfileChange = {
  nickname?: string;
  introduction?: string;
  profileImageUrl?: string;
  birth?: { year: string; month: string; day: string };
  gender?: UserProfile["gender"];
  target?: UserProfile["target"];
  isAllowSensitiveContents?: boolean;
  /** Null removes the badge. */
  representativeAssignmentType?: string | null;
};
