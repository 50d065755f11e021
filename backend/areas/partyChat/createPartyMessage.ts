import { randomUUID } from "node:crypto";
import type { PartyMessage } from "@/features/partyChat/records";
import type { Party, PartyMember, StoredPartyMessage } from "./createParties";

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
export const signAs = ({ userId, profile: { nickname, profileImageUrl } }: PartyMember) => ({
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
