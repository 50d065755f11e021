/*
 * Supplies the press handlers for the community links, each of which logs the click and then opens
 * the page.
 */
import { openExternal } from "@/services/links/openExternal";
import { COMMUNITY_LINKS } from "@/services/links/pages";
import { MyProfileAnalytics } from "./MyProfileAnalytics";

/**
 * Returns the handler instead of running it. The analytics name is separate from the link key: "X"
 * is logged as "twitter".
 */
const open = (key: keyof typeof COMMUNITY_LINKS, sourceType: string) => () => {
  MyProfileAnalytics.logSocialCommunityClick(sourceType);
  void openExternal(COMMUNITY_LINKS[key]);
};

const handlers = {
  onPressDiscord: open("DISCORD", "discord"),
  onPressX: open("X", "twitter"),
  onPressYoutube: open("YOUTUBE", "youtube"),
  onPressInstagram: open("INSTAGRAM", "instagram"),
  onPressTiktok: open("TIKTOK", "tiktok"),
};

/**
 * The handlers are built once with the module, so each render gets the same object.
 */
export const useCommunitySection = () => handlers;
