/*
 * Builds the device context from the constants of a native module and from the platform object,
 * which supplies platform type, locale and timezone. Each call assembles a new object.
 */
import { ContextProviderModule } from "@/platform/eventLibrary/ContextProviderModule";
import type { ContextProvider, DeviceContext } from "@/services/analytics/pomaro/core/DeviceContext";
import type { MobilePlatform } from "./MobilePlatform";

export const VERSION = "v0.3.1";

const DEVICE_TYPES = ["mobile", "tablet", "desktop", "other"] as const;

export class MobileContextProvider implements ContextProvider {
  constructor(private readonly platform: MobilePlatform) {}

  /**
   * A version code of "42" becomes 42. One that does not start with a number, such as "abc",
   * parses to NaN and becomes 0, so the field is a usable number either way.
   */
  get(): DeviceContext {
    const constants = ContextProviderModule.getConstants();
    return {
      sdkVersion: VERSION,
      app: {
        packageName: constants.packageName,
        versionName: constants.versionName,
        versionCode: Number.parseInt(constants.versionCode, 10) || 0,
        cpVersion: "not-set",
      },
      device: {
        platform: this.platform.getPlatformType(),
        type: this.toDeviceType(constants.deviceType),
        model: constants.deviceModel,
        vendor: constants.deviceVendor,
        osName: constants.osName,
        osVersion: constants.osVersion,
        locale: this.platform.getLocale(),
        timezone: this.platform.getTimezone(),
        carrier: constants.carrier,
      },
    };
  }

  /**
   * Matches exactly, including case: "tablet" stays, while "Tablet" becomes "other".
   */
  toDeviceType = (value: string) => DEVICE_TYPES.find((type) => type === value) ?? "other";
}
