import { File, Paths } from "expo-file-system";
import { shareAsync } from "expo-sharing";
import type { SharedFile, ShareEnd } from "./records";

const isFar = (uri: string) => /^https?:/.test(uri);

/** Who receives it sees the file's name: it goes out from a copy that bears the right one. */
export async function shareFile({ name, type, ...content }: SharedFile): Promise<ShareEnd> {
  // Names are often titles that people wrote: none leads into another folder.
  const file = new File("text" in content ? Paths.document : Paths.cache, name.replaceAll(/[/\\:]/g, "_"));
  if ("text" in content) file.write(content.text);
  else if (isFar(content.uri)) await File.downloadFileAsync(content.uri, file, { idempotent: true });
  else await new File(content.uri).copy(file, { overwrite: true });
  await shareAsync(file.uri, { mimeType: type });
  return "shared";
}
