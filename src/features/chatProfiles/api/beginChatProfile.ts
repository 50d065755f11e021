import { beginCreation } from "@/services/http/beginCreation";
import { deleteChatProfile } from "./deleteChatProfile";
import { postChatProfile } from "./postChatProfile";

/** Gives what saves one new persona, however often its form is sent. */
export const beginChatProfile = () =>
  beginCreation(
    postChatProfile,
    async ({ _id: chatProfileId }, { profileId }) =>
      void (await deleteChatProfile({ profileId, chatProfileId })),
  );
