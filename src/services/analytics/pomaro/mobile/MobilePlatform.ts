/*
 * Maps the OS name given by the caller to a platform type; a name other than "ios" or "android"
 * yields "Web".
 */
import { CorePlatform, type PlatformType } from "@/services/analytics/pomaro/core/CorePlatform";

const TYPES: Record<string, PlatformType> = { ios: "iOS", android: "Android" };

export class MobilePlatform extends CorePlatform {
  constructor(private readonly osName: string) {
    super();
  }

  getPlatformType = () => TYPES[this.osName] ?? "Web";
  getLocale = () => Intl.DateTimeFormat().resolvedOptions().locale;
}
