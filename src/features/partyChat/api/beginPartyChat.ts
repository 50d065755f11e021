import { beginCreation } from "@/services/http/beginCreation";
import { deletePartyChat } from "./deletePartyChat";
import { getPartyChatEnteredValidation } from "./getPartyChatEnteredValidation";
import { postPartyChats } from "./postPartyChats";

/** Gives what opens one new party, however often its form is sent. */
export const beginPartyChat = () =>
  beginCreation(postPartyChats, async ({ partyChatId }) => {
    const { userPartyChatId } = await getPartyChatEnteredValidation({ partyChatId });
    if (userPartyChatId) await deletePartyChat({ userPartyChatId });
    return undefined;
  });
