import type { ImageSet } from "@/lib/ImageSet";

export type AgreementType =
  "OPERATION_POLICY" | "IMAGE_GENERATION" | "PLAY_GUIDE" | "PARTY_CHAT_GUIDE" | "PARTY_CHAT_PLAY_GUIDE";

export type BadgeRank = "N" | "R" | "SR" | "SSR";

/** A badge earned by an assignment and shown beside the name. */
export type RepresentativeBadge = {
  url: string;
  title: string;
  /** None, one or two; with them the title shimmers. */
  titleColors: string[];
  rank: BadgeRank;
  description: string;
  receivedAt: string;
};

/**
 * What GET /profiles and GET /profiles/:zorliUid answer. An absent field reads as its default.
 * `_id` names the profile in paths under /profiles, `zorliUid` the account, `userId` the user behind both.
 */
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

/** What the viewer is to a profile. */
export type FollowingStatus = { isFollowing: boolean; notificationSetting: { newCharacter: boolean } };

/** One row of a list of followers or of people followed. */
export type FollowEntry = {
  _id: string;
  /** In the list of followers: whether they are followed, too. */
  followedBack: boolean;
  profile: Pick<
    UserProfile,
    "_id" | "userId" | "zorliUid" | "nickname" | "introduction" | "profileImage" | "isCertifiedCreator"
  >;
};

/** What a person may change of their profile. With a nickname it is the whole form. */
export type ProfileChange = {
  nickname?: string;
  introduction?: string;
  profileImageUrl?: string;
  birth?: { year: string; month: string; day: string };
  gender?: UserProfile["gender"];
  target?: UserProfile["target"];
  isAllowSensitiveContents?: boolean;
  /** Null takes the badge off. */
  representativeAssignmentType?: string | null;
};
