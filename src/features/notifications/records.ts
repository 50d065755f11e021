/**
 * Describes what is exchanged about push notifications: the registration of a device, the user's
 * alarm settings and partial changes to them. Group and consent names are derived from
 * AlarmSettings, so a switch added there is accepted in changes as well.
 */
export type DeviceTokenRegistration = {
  deviceToken: string;
  deviceId: string;
  deviceType: "APP";
  platform: "android" | "ios";
  version: string;
  /** The installed over-the-air update. */
  codePushVersion?: string;
};

type Switches<Name extends string> = Record<Name, boolean>;

export type AlarmSettings = {
  /** Date of each consent, or null. */
  basic: { marketingPush: string | null; nightMarketingPush: string | null };
  detail: {
    etcSettings: Switches<"contactCharacter" | "successAssignment" | "rewardCreator" | "feedBlock">;
    newsSettings: Switches<
      "exposureContent" | "announcement" | "attendance" | "autoPurchase" | "referralReward"
    >;
    socialSettings: Switches<
      | "newContent"
      | "newFeed"
      | "feedNewComment"
      | "newFollow"
      | "receiveLike"
      | "newComment"
      | "giftPebbit"
      | "newReply"
      | "tasteRecommendation"
    >;
  };
};

export type AlarmGroup = keyof AlarmSettings["detail"];
export type AlarmConsent = keyof AlarmSettings["basic"];

/**
 * Leaving a consent out keeps it, while null is a value of its own and clears it.
 */
export type AlarmSettingsChange = {
  basic?: Partial<AlarmSettings["basic"]>;
  detail?: { [Group in AlarmGroup]?: Partial<AlarmSettings["detail"][Group]> };
};
