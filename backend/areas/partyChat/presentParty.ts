import type { PartyChatInfo } from "@/features/partyChat/records";
import { defaultChatModel, findChatModel } from "../../seed/chatModels";
import type { parties } from "../../seed/parties";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import type { StoredStory } from "../content/catalogue";
import { presentStory } from "../content/present";

/** A party as its invitation tells of it. */
export function presentParty(
  world: World,
  { id, title, host, model, members, places }: (typeof parties)[number],
  story: StoredStory,
  viewer: Account | undefined,
): PartyChatInfo {
  const chatModel = findChatModel(model) ?? defaultChatModel;
  const profile = world.profiles.ofAccount(host);
  return {
    _id: id,
    title,
    status: "waiting",
    visibility: "public",
    maxMemberCount: places,
    currentMemberCount: members,
    chatModelId: chatModel._id,
    chatModel,
    isChatModelAvailable: true,
    manager: {
      userId: profile?.userId ?? "",
      nickname: profile?.nickname ?? "",
      profileImageUrl: profile?.profileImage?.w200 ?? "",
    },
    story: presentStory(world, story, viewer),
  };
}
