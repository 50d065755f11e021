import { Platform, Share } from "react-native";
import { joinLines } from "./joinLines";
import type { SharedText, ShareEnd } from "./records";

const COPIED = "com.apple.UIKit.activity.CopyToPasteboard";

/** Opens the system's share sheet. Only iPhones know an address beside the text. */
export async function shareText({ text, url, title }: SharedText): Promise<ShareEnd> {
  const content = Platform.OS === "ios" && url ? { url, message: text } : { message: joinLines(text, url) };
  const end = await Share.share({ ...content, title }, { subject: title });
  if (end.action === Share.dismissedAction) return "dismissed";
  return end.activityType === COPIED ? "copied" : "shared";
}
