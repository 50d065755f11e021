import type { AlarmSettingsChange } from "@/features/notifications/records";

/** What is switched on with the device's permission. */
export const switchesOfPermission: AlarmSettingsChange = {
  detail: {
    etcSettings: { feedBlock: true, rewardCreator: true, successAssignment: true },
    newsSettings: { announcement: true, attendance: true, exposureContent: true },
    socialSettings: {
      feedNewComment: true,
      giftPebbit: true,
      newComment: true,
      newContent: true,
      newFeed: true,
      newFollow: true,
      newReply: true,
      receiveLike: true,
      tasteRecommendation: true,
    },
  },
};
