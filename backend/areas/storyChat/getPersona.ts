import type { World } from "../../world";
import { createChatProfiles } from "../chatProfiles/createChatProfiles";
import type { ChatRoom } from "./createChats";

/** Who the reader is in a room; once that profile is deleted, the one that represents them. */
export function getPersona(
  world: World,
  { userId, chatProfileId }: Pick<ChatRoom, "userId" | "chatProfileId">,
) {
  const profiles = world.part(createChatProfiles);
  return profiles.of(userId).find(({ _id }) => _id === chatProfileId) ?? profiles.representativeOf(userId);
}
