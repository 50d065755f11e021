import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

type Params = { partyChatId: string; nickname: string };

/** Rejects with the reason when the name can't be used in this party; one's own present name can. */
export const getPartyChatNicknameValidation = ({ partyChatId, nickname }: Params) =>
  ApiInstance.TavioGen.get<void>(apiPath`/party-chats/${partyChatId}/user-party-chats/validation`, {
    params: { nickname },
  });
