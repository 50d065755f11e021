export type DeviceTokenRegistration = {
  deviceToken: string;
  deviceId: string;
  deviceType: "APP";
  platform: "android" | "ios";
  version: string;
  /** The over-the-air update that runs, if any. */
  codePushVersion?: string;
};
