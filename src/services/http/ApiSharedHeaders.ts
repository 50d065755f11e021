/*
 * Holds the headers that the HTTP clients share and lets callers add to them at run time.
 */
import { deviceModel, getUniqueDeviceId, getUserAgent } from "@/platform/deviceInfo";
import { ENV, PLATFORM } from "@/platform/env";

export const appMetaData = {
  agent: getUserAgent(),
  deviceId: deviceModel,
  locale: "ko-KR",
  platform: PLATFORM,
  version: ENV.APP_VERSION,
} as const;

type Headers = Record<string, string>;

class ApiSharedHeadersClass {
  private headers: Headers = {
    "App-Version": appMetaData.version,
    "Content-Type": "application/json",
    Platform: appMetaData.platform,
    "Zorli-Locale": appMetaData.locale,
  };
  private readonly deviceId = getUniqueDeviceId();

  /**
   * An arrow function, because the clients receive it as a bare callback and `this` must survive.
   * "Device-Id" is spread last, so `setHeaders` can't replace it.
   */
  getHeaders = async (): Promise<Headers> => ({ ...this.headers, "Device-Id": await this.deviceId });

  setHeaders(headers: Headers) {
    this.headers = { ...this.headers, ...headers };
  }
}

export const ApiSharedHeaders = new ApiSharedHeadersClass();
