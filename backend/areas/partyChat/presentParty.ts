import type { PartyChatInfo } from "@/features/partyChat/records";
import { defaultChatModel, findChatModel } from "../../seed/chatModels";
import type { PartySeed } from "../../seed/parties";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import type { StoredStory } from "../content/catalogue";
import { mayRead } from "../content/mayRead";
import { presentStory } from "../content/present";
import { createMemberships } from "./createMemberships";

/** To those who may not read it, a story says no more than why. */
function presentPartyStory(world: World, stored: StoredStory, viewer: Account | undefined) {
  const story = presentStory(world, stored, viewer);
  if (mayRead(world, viewer, stored)) return { ...story, startingSet: story.startingSets[0] };
  const { profileImage, portraitImage, detailDescription, ...facts } = story;
  return { ...facts, profileImage: {}, simpleDescription: "", tags: [], startingSets: [] };
}

/** A party as its invitation tells of it. */
export function presentParty(
  world: World,
  { id, title, host, model, members, places, status = "waiting", visibility = "public" }: PartySeed,
  story: StoredStory,
  viewer: Account | undefined,
): PartyChatInfo {
  const chatModel = findChatModel(model) ?? defaultChatModel;
  const profile = world.profiles.ofAccount(host);
  return {
    _id: id,
    title,
    status: world.part(createMemberships).isClosed(id) ? "deleted" : status,
    visibility,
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
    story: presentPartyStory(world, story, viewer),
  };
}
