/*
 * Builds image addresses for the game by joining the configured image host and a path. The splash
 * path depends on the device: a tablet gets "tablet-arpg-splash.webp", a phone a name that starts
 * with its platform. Stat icons are looked up by their Korean label, and an unknown label gives
 * undefined, which callers have to handle.
 */
import { Device } from "@/platform/Device";
import { ENV, PLATFORM } from "@/platform/env";

/**
 * Nothing is put between the two parts, so the paths here bring their own leading slash.
 */
export const getARPGPictureUrl = (path: string) => `${ENV.IMAGE_URL}${path}`;

/** Splash image for this platform and device type. */
export const getSplashUrl = () =>
  getARPGPictureUrl(
    `/tavio/arpg/app/${Device.select({ mobile: PLATFORM, tablet: "tablet" })}-arpg-splash.webp`,
  );

/** Icons by the stat's label. */
export const ARPGStatsIconMap: { [statName: string]: string | undefined } = {
  매력: getARPGPictureUrl("/tavio/arpg/stat/attractiveness.webp"),
  민첩: getARPGPictureUrl("/tavio/arpg/stat/agility.webp"),
  의지: getARPGPictureUrl("/tavio/arpg/stat/will.webp"),
  지능: getARPGPictureUrl("/tavio/arpg/stat/knowledge.webp"),
  체력: getARPGPictureUrl("/tavio/arpg/stat/health.webp"),
  행운: getARPGPictureUrl("/tavio/arpg/stat/luck.webp"),
  힘: getARPGPictureUrl("/tavio/arpg/stat/strength.webp"),
};
