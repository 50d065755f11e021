/*
 * Turns stored parties, messages and memberships into what one viewer may receive.
 * `presentMembership` builds on the others: it embeds the presented party and takes its preview
 * from the messages that this member can read. Internal fields are removed by destructuring before
 * the rest is spread, so a new field on a stored message or member reaches clients unless it is
 * taken out here too.
 */
import type { PartyChatInfo, PartyMessage, UserPartyChat } from "@/features/partyChat/records";
import { defaultPartyModel, findPartyModel } from "../../seed/chatModels";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { canOpen } from "../content/access";
import { presentStory } from "../content/present";
import { getAvailableUpdate } from "../content/versions";
import { findHost, getActiveMembers, type Membership, type Party, type StoredPartyMessage } from "./parties";

/** Hides details of a story that the viewer can't open. */
function presentPartyStory(
  world: World,
  { story: stored, startingSet, workName }: Party,
  viewer: Account | undefined,
) {
  const { representativeComment: _comment, ...page } = presentStory(world, stored, viewer);
  // The party's own `workName` replaces the story's name, also for viewers who can't open the
  // story.
  const story = { ...page, name: workName };
  if (canOpen(world, viewer, stored)) {
    return { ...story, startingSets: [], ...(startingSet && { startingSet: { name: startingSet.name } }) };
  }
  const { detailDescription: _description, ...facts } = story;
  // For an adult story this blanks both pictures; otherwise it is false, and spreading false adds
  // nothing.
  const cover = stored.isAdult && { profileImage: {}, portraitImage: undefined };
  return { ...facts, ...cover, simpleDescription: "", tags: [], startingSets: [] };
}

export function presentParty(world: World, party: Party, viewer: Account | undefined): PartyChatInfo {
  const { _id, title, status, visibility, maxMemberCount } = party;
  const found = findPartyModel(party.chatModelId);
  const chatModel = found ?? defaultPartyModel;
  // A deleted model is still found and shown as `chatModel`, but counts as unavailable, so the
  // replacement id is sent along. An unknown id shows the default model instead.
  const isChatModelAvailable = found !== undefined && found.deletedAt === null;
  const { nickname = "", profileImageUrl = "", description } = findHost(party)?.profile ?? {};
  return {
    _id,
    title,
    status,
    visibility,
    maxMemberCount,
    currentMemberCount: getActiveMembers(party).length,
    chatModelId: party.chatModelId,
    chatModel,
    isChatModelAvailable,
    ...(!isChatModelAvailable && {
      replacementChatModelId: defaultPartyModel._id,
      deprecateAnnouncementId: "model-farewell",
    }),
    manager: { userId: findHost(party)?.userId ?? "", nickname, profileImageUrl, description },
    story: presentPartyStory(world, party, viewer),
    updateInfo: getAvailableUpdate(party.story, party),
  };
}

/** Messages that a member can read, without other members' payments. */
export function presentMessages({ party, member }: Membership, phase?: string): PartyMessage[] {
  // `lastSeenId` is the last message the member may read, itself included: at index 7, `slice(0,
  // 8)` keeps eight messages. Without a match the index is -1 and the whole conversation is
  // returned.
  const end = party.messages.findIndex(({ _id }) => _id === member.lastSeenId);
  return (end < 0 ? party.messages : party.messages.slice(0, end + 1))
    .filter((message) => !phase || message.phase === phase)
    .map((message) => presentMessage(message, member.userId));
}

/**
 * `usages` is keyed by user id and is taken out of the message, so a viewer gets at most their own
 * entry, as `cashUsage`.
 */
export const presentMessage = (
  { usages, ...message }: StoredPartyMessage,
  viewerId: string,
): PartyMessage => ({ ...message, ...(usages?.[viewerId] && { cashUsage: usages[viewerId] }) });

export function presentMembership(
  world: World,
  { party, member }: Membership,
  viewer: Account,
): UserPartyChat {
  const { isCompanion: _isCompanion, lastSeenId: _lastSeenId, ...membership } = member;
  // Messages with empty content, such as a failed answer, are passed over so that the preview
  // shows the last one with text.
  const last = presentMessages({ party, member }).findLast(({ content }) => content !== "");
  return {
    ...membership,
    partyChatId: party._id,
    partyChat: presentParty(world, party, viewer),
    lastMessage: last?.content.replace(/\s+/g, " ").slice(0, 200),
    messagedAt: party.messagedAt,
  };
}
