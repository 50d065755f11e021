/*
 * Describes the app and the device it runs on. The provider merges the constants of a native
 * module with what the platform object works out from the OS name and from Intl. It builds a new
 * object at each call, so a changed locale or timezone can show up in the next one.
 */
import { ContextProviderModule } from "@/platform/deviceInfo";

type PlatformType = "iOS" | "Android" | "Web";

export abstract class CorePlatform {
  abstract getPlatformType(): PlatformType;

  isMobile = () => !this.isWeb();
  isWeb = () => this.getPlatformType() === "Web";
  getTimezone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;
}

export type DeviceContext = {
  sdkVersion: string;
  app: { packageName: string; versionName: string; versionCode: number; cpVersion: string };
  browser?: object;
  device: {
    platform: PlatformType;
    type: "mobile" | "tablet" | "desktop" | "other";
    model: string;
    vendor: string;
    osName: string;
    osVersion: string;
    locale: string;
    timezone: string;
    carrier: string;
  };
};

export type ContextProvider = { get: () => DeviceContext };

const TYPES: Record<string, PlatformType> = { ios: "iOS", android: "Android" };

export class MobilePlatform extends CorePlatform {
  constructor(private readonly osName: string) {
    super();
  }

  /**
   * An OS name missing from TYPES, such as "windows", counts as "Web". This field is assigned
   * after super() returns, so the base constructor must not call it.
   */
  getPlatformType = () => TYPES[this.osName] ?? "Web";
  getLocale = () => Intl.DateTimeFormat().resolvedOptions().locale;
}

export const VERSION = "v0.3.1";

const DEVICE_TYPES = ["mobile", "tablet", "desktop", "other"] as const;

export class MobileContextProvider implements ContextProvider {
  constructor(private readonly platform: MobilePlatform) {}

  /**
   * The version code is parsed from text: "42" gives 42, while "abc" gives NaN and therefore 0.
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
   * A value outside the list, such as "tv", becomes "other". Searching the list also narrows a
   * plain string to the union type.
   */
  toDeviceType = (value: string) => DEVICE_TYPES.find((type) => type === value) ?? "other";
}
