import { getUniqueDeviceId } from "@/platform/deviceInfo";
import { appMetaData } from "./appMetaData";

type Headers = Record<string, string>;

class ApiSharedHeadersClass {
  private headers: Headers = {
    "App-Version": appMetaData.version,
    "Content-Type": "application/json",
    Platform: appMetaData.platform,
    "Zorli-Locale": appMetaData.locale,
  };
  private readonly deviceId = getUniqueDeviceId();

  getHeaders = async (): Promise<Headers> => ({ ...this.headers, "Device-Id": await this.deviceId });

  setHeaders(headers: Headers) {
    this.headers = { ...this.headers, ...headers };
  }
}

export const ApiSharedHeaders = new ApiSharedHeadersClass();
