import type { QueryClient } from "@tanstack/react-query";
import { changeAtOnce } from "@/services/query/changeAtOnce";
import { createPageEdits } from "@/services/query/createPageEdits";
import { getChatFolderListQueryKey } from "./getChatFolderListQueryKey";
import type { ChatFolder } from "./records";

type Edits = ReturnType<typeof createPageEdits<ChatFolder>>;
type Change = { edit: (edits: Edits) => void; request: () => Promise<void> };

/** Shows a change of folders before the server has heard of it. The list is read anew in any case. */
export function changeFoldersAtOnce(client: QueryClient, { edit, request }: Change) {
  const keys = [getChatFolderListQueryKey()];
  const edits = createPageEdits<ChatFolder>(client, { keys, field: "folders" });
  return changeAtOnce(client, { keys, edit: () => edit(edits), request });
}
