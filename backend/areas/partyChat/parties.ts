import { randomUUID } from "node:crypto";
import type { CashUsage } from "@/features/chat/records";
import type { StartingSet } from "@/features/content/records";
import type { PartyChatInfo, PartyMessage, PartyProfile, UserPartyChat } from "@/features/partyChat/records";
import type { StoredStory } from "../content/catalogue";
import { copyStoryVersion, type PlayedVersion } from "../content/versions";

export type PartyMember = Pick<UserPartyChat, "_id" | "userId" | "role" | "status" | "turnStatus"> & {
  profile: PartyProfile;
  pinnedAt: string | null;
  /** Played by the backend. */
  isCompanion: boolean;
  /** The last message that reaches somebody who was put out. */
  lastSeenId?: string;
};

/** What an answer has cost is each reader's own affair. */
export type StoredPartyMessage = Omit<PartyMessage, "cashUsage" | "streamingId"> & {
  usages?: Record<string, CashUsage>;
};

export type Party = Pick<
  PartyChatInfo,
  "_id" | "title" | "status" | "visibility" | "maxMemberCount" | "chatModelId"
> &
  PlayedVersion & {
    story: StoredStory;
    baseSetId?: string;
    startingSet?: StartingSet;
    members: PartyMember[];
    /** Oldest first. */
    messages: StoredPartyMessage[];
    messagedAt: string;
    /** The playing messages of this turn, and what its members have paid. */
    turnCount: number;
    payments: { userId: string; usage: CashUsage }[];
    isAnswering: boolean;
  };

type NewParty = Pick<Party, "title" | "visibility" | "maxMemberCount" | "chatModelId" | "story"> &
  Partial<Party>;
type NewMember = Pick<PartyMember, "userId" | "profile"> & Partial<PartyMember>;

export const createMember = (fields: NewMember): PartyMember => ({
  _id: randomUUID(),
  role: "member",
  status: "entered",
  turnStatus: "none",
  pinnedAt: null,
  isCompanion: false,
  ...fields,
});

/** Those who are in it now. */
export const getActiveMembers = ({ members }: Pick<Party, "members">) =>
  members.filter(({ status }) => status === "entered");

export const findHost = ({ members }: Party) => members.find(({ role }) => role === "manager");

/** All parties and who belongs to them. */
export function createParties() {
  const parties = new Map<string, Party>();
  return {
    add(fields: NewParty): Party {
      const party: Party = {
        _id: randomUUID(),
        status: "waiting",
        members: [],
        messages: [],
        messagedAt: new Date().toISOString(),
        turnCount: 0,
        payments: [],
        isAnswering: false,
        ...copyStoryVersion(fields.story, fields.baseSetId),
        ...fields,
      };
      parties.set(party._id, party);
      return party;
    },
    /** The newest first. */
    all: () => [...parties.values()].reverse(),
    get: (id: string) => parties.get(id),
    /** A party with somebody's place in it. Whoever was put out keeps what they have read. */
    findPlace(userId: string, partyId: string) {
      const party = parties.get(partyId);
      const member = party?.members.findLast((each) => each.userId === userId && each.status !== "deleted");
      return party && member && { party, member };
    },
    /** The same by the id of the membership, for its owner only. */
    findMembership(userId: string, memberId: string) {
      for (const party of parties.values()) {
        const member = party.members.find(({ _id }) => _id === memberId);
        if (member)
          return member.userId === userId && member.status !== "deleted" ? { party, member } : undefined;
      }
      return undefined;
    },
    /** The latest first. */
    of: (userId: string) =>
      [...parties.values()]
        .flatMap((party) =>
          party.members
            .filter((member) => member.userId === userId && member.status !== "deleted")
            .map((member) => ({ party, member })),
        )
        .sort((a, b) => b.party.messagedAt.localeCompare(a.party.messagedAt)),
  };
}

export type Membership = { party: Party; member: PartyMember };

type Notice = NonNullable<PartyMessage["system"]> & Pick<PartyMessage, "content">;
type Fields = Partial<StoredPartyMessage> & Pick<StoredPartyMessage, "role" | "phase" | "content">;

/** Writes a message down in its party. */
export function addMessage(party: Party, fields: Fields): StoredPartyMessage {
  const message = { _id: randomUUID(), partyChatId: party._id, ...fields };
  party.messages.push(message);
  party.messagedAt = new Date().toISOString();
  return message;
}

/** As the sender is called and looks now. */
export const getSender = ({ userId, profile: { nickname, profileImageUrl } }: PartyMember) => ({
  userId,
  profile: { nickname, profileImageUrl },
});

export const addNotice = (party: Party, { type, ...fields }: Notice) =>
  addMessage(party, {
    role: "system",
    phase: party.status === "playing" ? "playing" : "waiting",
    ...fields,
    system: { type },
  });

/** The story's first words in a party, all in one. */
export const addOpening = (party: Party): StoredPartyMessage =>
  addMessage(party, {
    role: "assistant",
    phase: "playing",
    content: (party.startingSet?.initialMessages ?? []).join("\n\n"),
    chatModelId: party.chatModelId,
  });
