import { Device } from "@/platform/Device";
import { PLATFORM } from "@/platform/env";
import { getARPGPictureUrl } from "./getARPGPictureUrl";

/** Splash image for this platform and device type. */
export const getSplashUrl = () =>
  getARPGPictureUrl(
    `/tavio/arpg/app/${Device.select({ mobile: PLATFORM, tablet: "tablet" })}-arpg-splash.webp`,
  );
