/*
 * Changes who belongs to a party and tells its clients. The member's record is updated first, then
 * announce stores a system message and emits it to the party. Leaving and kicking also drop the
 * person's connections and finally call endTurnWhenDone, so that the turn is looked at again
 * without them.
 */
import type { PartyProfile } from "@/features/partyChat/records";
import type { World } from "../../world";
import { endTurnWhenDone, refund } from "./answerTurn";
import { addNotice, createMember, type Membership, type Party, type PartyMember } from "./parties";
import { createPartyEvents } from "./partyEvents";

type Notice = Parameters<typeof addNotice>[1];

/** Adds a system message and sends it to all clients. */
export function announce(world: World, party: Party, notice: Notice) {
  const stored = addNotice(party, notice);
  world.part(createPartyEvents).emit(party._id, "systemMessageReceived", stored);
  return stored;
}

type NewMember = { userId: string; profile: PartyProfile; isCompanion?: boolean };

export function join(world: World, party: Party, fields: NewMember): PartyMember {
  const member = createMember(fields);
  party.members.push(member);
  announce(world, party, { type: "userEntered", content: `${member.profile.nickname}님이 들어왔어요` });
  return member;
}

/** The party ends when its host leaves. Messages of other members who leave are still answered. */
export function leave(world: World, { party, member }: Membership) {
  const wasActive = member.status === "entered" && party.status !== "deleted";
  // Set even for kicked members and ended parties, which removes the party from the user's own
  // list; only the announcement is left out then.
  member.status = "deleted";
  if (!wasActive) return;
  const { nickname } = member.profile;
  const isHost = member.role === "manager";
  // Must precede the announcement: addNotice reads the status, so this last message gets the phase
  // "waiting" even if play had begun.
  if (isHost) party.status = "deleted";
  announce(world, party, {
    type: "userExited",
    content: `${nickname}님이 ${isHost ? "파티챗을 끝냈어요" : "나갔어요"}`,
  });
  world.part(createPartyEvents).removeClients(party._id, member.userId);
  endTurnWhenDone(world, party);
}

/** Kicked members can read earlier messages, and are refunded for the next answer. */
export function kick(world: World, party: Party, member: PartyMember) {
  const events = world.part(createPartyEvents);
  const { _id: userPartyChatId, userId, profile } = member;
  member.status = "kicked";
  const content = `방장이 ${profile.nickname}님을 내보냈어요`;
  // The notice itself is the last message they can read, so its id becomes the limit.
  member.lastSeenId = announce(world, party, { type: "userKicked", content })._id;
  events.emit(party._id, "userKicked", { userId, userPartyChatId });
  // Only after both events, or the kicked person's clients would not receive them.
  events.removeClients(party._id, userId);
  refund(world, party, userId);
  endTurnWhenDone(world, party);
}
