import { Device } from "@/platform/Device";
import { PLATFORM } from "@/platform/env";
import { getARPGPictureUrl } from "./getARPGPictureUrl";

/** The game's title picture, in the shape of this screen. */
export const getSplashUrl = () =>
  getARPGPictureUrl(
    `/tavio/arpg/app/${Device.select({ mobile: PLATFORM, tablet: "tablet" })}-arpg-splash.webp`,
  );
