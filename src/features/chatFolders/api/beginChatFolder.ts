import { beginCreation } from "@/services/http/beginCreation";
import { deleteChatFolder } from "./deleteChatFolder";
import { postChatFolder } from "./postChatFolder";

/** Gives what saves one new folder, however often its form is sent. */
export const beginChatFolder = () =>
  beginCreation(postChatFolder, async ({ _id }) => void (await deleteChatFolder(_id)));
