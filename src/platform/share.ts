import { File, Paths } from "expo-file-system";
import { shareAsync } from "expo-sharing";
import { Platform, Share } from "react-native";
import { joinLines } from "@/lib/text";
import { isWebUrl } from "@/lib/urls";

export type SharedText = {
  text: string;
  url?: string;
  /** Subject, if it is sent as a mail. */
  title?: string;
};

/** The content is a text, or a local or remote file. */
export type SharedFile = { name: string; type: string } & ({ text: string } | { uri: string });

/** Android never reports "dismissed". Browsers without a share sheet copy texts and download files. */
export type ShareEnd = "shared" | "dismissed" | "copied" | "downloaded";

const COPY_ACTIVITY = "com.apple.UIKit.activity.CopyToPasteboard";

/** Only iOS can share a URL besides the text. */
export async function shareText({ text, url, title }: SharedText): Promise<ShareEnd> {
  const content = Platform.OS === "ios" && url ? { url, message: text } : { message: joinLines(text, url) };
  const result = await Share.share({ ...content, title }, { subject: title });
  if (result.action === Share.dismissedAction) return "dismissed";
  return result.activityType === COPY_ACTIVITY ? "copied" : "shared";
}

/** Shares a copy, because the receiver sees the file's name. */
export async function shareFile({ name, type, ...content }: SharedFile): Promise<ShareEnd> {
  const file = new File("text" in content ? Paths.document : Paths.cache, name.replaceAll(/[/\\:]/g, "_"));
  if ("text" in content) file.write(content.text);
  else if (isWebUrl(content.uri)) await File.downloadFileAsync(content.uri, file, { idempotent: true });
  else await new File(content.uri).copy(file, { overwrite: true });
  await shareAsync(file.uri, { mimeType: type });
  return "shared";
}
