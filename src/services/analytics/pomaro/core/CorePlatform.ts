/**
 * Derives the mobile and web checks from the type a subclass reports, so whatever isn't "Web"
 * counts as mobile.
 */
export type PlatformType = "iOS" | "Android" | "Web";

export abstract class CorePlatform {
  abstract getPlatformType(): PlatformType;

  isMobile = () => !this.isWeb();
  isWeb = () => this.getPlatformType() === "Web";
  getTimezone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;
}
