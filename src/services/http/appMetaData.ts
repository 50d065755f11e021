import { deviceModel } from "@/platform/deviceInfo";
import { ENV, PLATFORM } from "@/platform/env";
import { getUserAgent } from "@/platform/userAgent";

export const appMetaData = {
  /** The system's own user-agent text, delivered later. */
  agent: getUserAgent(),
  deviceId: deviceModel,
  locale: "ko-KR",
  platform: PLATFORM,
  version: ENV.APP_VERSION,
} as const;
