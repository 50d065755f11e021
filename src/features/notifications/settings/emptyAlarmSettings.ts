import type { AlarmSettings } from "@/features/notifications/records";

/** Stands in while the settings aren't known. */
export const emptyAlarmSettings: AlarmSettings = {
  basic: { marketingPush: null, nightMarketingPush: null },
  detail: {
    etcSettings: {
      contactCharacter: false,
      successAssignment: false,
      rewardCreator: false,
      feedBlock: false,
    },
    newsSettings: {
      exposureContent: false,
      announcement: false,
      attendance: false,
      autoPurchase: false,
      referralReward: false,
    },
    socialSettings: {
      newContent: false,
      newFeed: false,
      feedNewComment: false,
      newFollow: false,
      receiveLike: false,
      newComment: false,
      giftPebbit: false,
      newReply: false,
      tasteRecommendation: false,
    },
  },
};
