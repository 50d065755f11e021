import { groupBy, mapValues } from "es-toolkit";
import { findLead } from "../../seed/stories/findLead";
import { isGrim } from "../../seed/stories/genres";
import { dropConfided, findNeed } from "../../talk/findCare";
import type { Names } from "../../talk/withoutNames";
import { getRoomSnapshot } from "../content/versions";
import type { Party, PartyMember, StoredPartyMessage } from "./createParties";
import { isAnswer, isTold, readTold } from "./readTold";

export type Member = Pick<PartyMember, "userId">;

/** Who is called by their names in a party. */
export const getNames = (party: Party): Names => [
  findLead(getRoomSnapshot(party)),
  ...party.members.map(({ profile }) => profile.nickname),
];

const getOwnTalk = ({ messages }: Party, { userId }: Member) =>
  messages.filter(isTold).filter((message) => isAnswer(message) || message.userId === userId);

/** Whether somebody needs company, once they have written this. */
export function isInNeed(party: Party, member: Member, written?: string): boolean {
  const { history, message } = readTold(getOwnTalk(party, member));
  const line = [message, written].filter(Boolean).join("\n");
  return findNeed(history, line, isGrim(party.story.genre._id), getNames(party)) !== undefined;
}

/** What the story hears of its members. What one of them has confided is nothing for the others' scenes. */
export function getHeard(party: Party, needy?: Member): StoredPartyMessage[] {
  if (needy) return getOwnTalk(party, needy);
  const told = party.messages.filter(isTold);
  const lines = groupBy(told, ({ userId = "" }) => userId);
  const open = mapValues(lines, (own) =>
    dropConfided(
      own.map(({ content }) => content),
      isGrim(party.story.genre._id),
      getNames(party),
    ),
  );
  return told.filter((message) => isAnswer(message) || open[message.userId ?? ""]?.includes(message.content));
}
