import { findLead } from "../../seed/stories/findLead";
import { isGrim } from "../../seed/stories/genres";
import { isGoingOn } from "../../talk/afterCry";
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

/** What the story and one member have said to each other. */
const getOwnTalk = ({ messages }: Party, { userId }: Member) =>
  messages.filter(isTold).filter((message) => isAnswer(message) || message.userId === userId);

/** Whether another has asked for the story since a member's newest words: it waits no more until they speak again. */
function isReleased({ messages, members }: Party, { userId }: Member): boolean {
  const told = messages.filter(isTold);
  const since = told.slice(told.findLastIndex((message) => message.userId === userId) + 1);
  const others = members.filter((each) => !each.isCompanion).map((each) => each.userId);
  return since.some((message) => others.includes(message.userId ?? "") && isGoingOn(message.content));
}

/** Whether the story is with somebody who needs company. Only they themselves end that. */
export function isInNeed(party: Party, member: Member): boolean {
  const { history, message } = readTold(getOwnTalk(party, member));
  const care = findNeed(history, message, isGrim(party.story.genre._id), getNames(party));
  return care !== undefined && !isReleased(party, member);
}

/** What the story hears of its members. What one of them has confided is nothing for the others' scenes. */
export function getHeard(party: Party, needy?: Member): StoredPartyMessage[] {
  if (needy) return getOwnTalk(party, needy);
  const getOpen = (member: Member) => {
    const said = getOwnTalk(party, member).filter((message) => !isAnswer(message));
    const lines = said.map(({ content }) => content);
    return dropConfided(lines, isGrim(party.story.genre._id), getNames(party));
  };
  const open = new Map(party.members.map((member) => [member.userId, getOpen(member)]));
  return party.messages
    .filter(isTold)
    .filter((message) => isAnswer(message) || open.get(message.userId ?? "")?.includes(message.content));
}
