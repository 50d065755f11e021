import type { World } from "../../world";
import { createChatProfiles } from "../chatProfiles/createChatProfiles";

type Room = { userId: string; chatProfileId?: string };

/** Who the reader is in a room; once that profile is deleted, the one that represents them. */
export function getPersona(world: World, { userId, chatProfileId }: Room) {
  const profiles = world.part(createChatProfiles);
  return profiles.of(userId).find(({ _id }) => _id === chatProfileId) ?? profiles.representativeOf(userId);
}
