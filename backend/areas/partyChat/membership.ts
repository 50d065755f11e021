import type { PartyProfile } from "@/features/partyChat/records";
import type { World } from "../../world";
import { endTurnWhenDone, refund } from "./answerTurn";
import { addNotice, createMember, type Membership, type Party, type PartyMember } from "./parties";
import { createPartyEvents } from "./partyEvents";

type Notice = Parameters<typeof addNotice>[1];

/** Writes down what has happened, and tells everybody who is there. */
export function announce(world: World, party: Party, notice: Notice) {
  const stored = addNotice(party, notice);
  world.part(createPartyEvents).tell(party._id, "systemMessageReceived", stored);
  return stored;
}

type Newcomer = { userId: string; profile: PartyProfile; isCompanion?: boolean };

export function join(world: World, party: Party, newcomer: Newcomer): PartyMember {
  const member = createMember(newcomer);
  party.members.push(member);
  announce(world, party, { type: "userEntered", content: `${member.profile.nickname}님이 들어왔어요` });
  return member;
}

/**
 * When the host leaves, the party is over for everybody. What a guest has written before may still be answered, and
 * stays paid until then. Whoever was put out before just forgets it.
 */
export function leave(world: World, { party, member }: Membership) {
  const wasThere = member.status === "entered" && party.status !== "deleted";
  member.status = "deleted";
  if (!wasThere) return;
  const { nickname } = member.profile;
  const isHost = member.role === "manager";
  if (isHost) party.status = "deleted";
  announce(world, party, {
    type: "userExited",
    content: `${nickname}님이 ${isHost ? "파티챗을 끝냈어요" : "나갔어요"}`,
  });
  world.part(createPartyEvents).dismiss(party._id, member.userId);
  endTurnWhenDone(world, party);
}

/** They keep what was said until then, and pay for no answer that comes later. */
export function kick(world: World, party: Party, member: PartyMember) {
  const line = world.part(createPartyEvents);
  const { _id: userPartyChatId, userId, profile } = member;
  member.status = "kicked";
  const content = `방장이 ${profile.nickname}님을 내보냈어요`;
  member.lastSeenId = announce(world, party, { type: "userKicked", content })._id;
  line.tell(party._id, "userKicked", { userId, userPartyChatId });
  line.dismiss(party._id, userId);
  refund(world, party, userId);
  endTurnWhenDone(world, party);
}
