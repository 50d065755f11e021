/*
 * Defines the records of parties and keeps them in memory, in a map that belongs to one call of
 * createParties. Lookups hand out the stored objects, not copies, so callers change members,
 * status and payments in place. Messages go through addMessage, directly or by way of addNotice
 * and addOpening, because it also updates the time by which a user's parties are sorted. Members
 * who leave stay in the list with the status "deleted", which hides them from the membership
 * lookups.
 */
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
  /** The last message that a kicked member can read. */
  lastSeenId?: string;
};

/**
 * Members pay separately for the same answer, so the single cashUsage of the public record is
 * replaced by one entry for each user.
 */
export type StoredPartyMessage = Omit<PartyMessage, "cashUsage" | "streamingId"> & {
  /** Payments by user id. */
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
    /** The number of playing messages in this turn. */
    turnCount: number;
    /** Payments for the next answer. */
    payments: { userId: string; usage: CashUsage }[];
    isAnswering: boolean;
  };

export type Membership = { party: Party; member: PartyMember };

/**
 * The picked fields are required; the others may be given to replace the defaults of add.
 */
type NewParty = Pick<Party, "title" | "visibility" | "maxMemberCount" | "chatModelId" | "story"> &
  Partial<Party>;
type NewMember = Pick<PartyMember, "userId" | "profile"> & Partial<PartyMember>;

/**
 * The given fields are spread last and win, so a role of "manager" makes a host instead of an
 * ordinary member.
 */
export const createMember = (fields: NewMember): PartyMember => ({
  _id: randomUUID(),
  role: "member",
  status: "entered",
  turnStatus: "none",
  pinnedAt: null,
  isCompanion: false,
  ...fields,
});

/**
 * The members array also holds those who left or were kicked, so its length doesn't tell how many
 * are there.
 */
export const getActiveMembers = ({ members }: Pick<Party, "members">) =>
  members.filter(({ status }) => status === "entered");

/**
 * Finds the host after they have left too, because leaving changes the status but not the role.
 */
export const findHost = ({ members }: Party) => members.find(({ role }) => role === "manager");

export function createParties() {
  const parties = new Map<string, Party>();
  return {
    add(fields: NewParty): Party {
      // Later spreads win: the story's copied version replaces defaults, and explicit fields
      // replace both.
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
      // The map keeps the order of insertion, from which all() derives newest first.
      parties.set(party._id, party);
      return party;
    },
    /** Newest first. */
    all: () => [...parties.values()].reverse(),
    get: (id: string) => parties.get(id),
    /** Includes parties that kicked the user, who can still read earlier messages. */
    findMembership(userId: string, partyId: string): Membership | undefined {
      const party = parties.get(partyId);
      // Somebody who left and joined again has several records here. The deleted ones are skipped,
      // and the latest of the rest counts.
      const member = party?.members.findLast((each) => each.userId === userId && each.status !== "deleted");
      return party && member && { party, member };
    },
    findMembershipById(userId: string, memberId: string): Membership | undefined {
      for (const party of parties.values()) {
        // Ids are random and unique, so the search can stop at the first match; if that belongs to
        // another user, the result is the same as for an unknown id.
        const member = party.members.find(({ _id }) => _id === memberId);
        if (member)
          return member.userId === userId && member.status !== "deleted" ? { party, member } : undefined;
      }
      return undefined;
    },
    /** Latest first. */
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

type Notice = NonNullable<PartyMessage["system"]> & Pick<PartyMessage, "content">;
type Fields = Partial<StoredPartyMessage> & Pick<StoredPartyMessage, "role" | "phase" | "content">;

export function addMessage(party: Party, fields: Fields): StoredPartyMessage {
  const message = { _id: randomUUID(), partyChatId: party._id, ...fields };
  party.messages.push(message);
  // Each message, including a system notice, moves the party to the front of its members' lists.
  party.messagedAt = new Date().toISOString();
  return message;
}

/**
 * Copies just the name and picture. The rest of the profile, such as the information about the
 * person, must not travel with messages to other members.
 */
export const getSender = ({ userId, profile: { nickname, profileImageUrl } }: PartyMember) => ({
  userId,
  profile: { nickname, profileImageUrl },
});

/**
 * Any status other than "playing" counts as "waiting", including that of a deleted party.
 */
export const addNotice = (party: Party, { type, ...fields }: Notice) =>
  addMessage(party, {
    role: "system",
    phase: party.status === "playing" ? "playing" : "waiting",
    ...fields,
    system: { type },
  });

/**
 * Initial messages become a single one with blank lines between them: ["A", "B"] gives "A\n\nB".
 * Without a starting set the content is empty.
 */
export const addOpening = (party: Party): StoredPartyMessage =>
  addMessage(party, {
    role: "assistant",
    phase: "playing",
    content: (party.startingSet?.initialMessages ?? []).join("\n\n"),
    chatModelId: party.chatModelId,
  });
