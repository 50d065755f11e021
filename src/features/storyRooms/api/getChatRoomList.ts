import type { EpisodeChatRoomListPage } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import type { CursorParams } from "@/services/query/pagedQueries";

type Params = CursorParams & {
  /** Null asks for the rooms in no folder; absent for all. */
  folderId?: string | null;
};

export const getChatRoomList = ({ folderId, ...rest }: Params) =>
  ApiInstance.TavioGen.get<EpisodeChatRoomListPage>("/v3/chats", {
    params: folderId === undefined ? rest : { ...rest, folderId: folderId ?? "null" },
  });
