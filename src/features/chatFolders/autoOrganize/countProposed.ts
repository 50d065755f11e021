import { sumBy } from "es-toolkit/math/sumBy";
import type { ProposedFolder } from "@/features/chatFolders/records";

/** What the events tell of a preview. */
export const countProposed = (folders: ProposedFolder[]) => ({
  chat_count: sumBy(folders, ({ chatCount = 0 }) => chatCount),
  folder_count: folders.length,
});
