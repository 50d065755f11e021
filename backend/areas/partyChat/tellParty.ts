import { openStory } from "../../seed/stories/openStory";
import { suggestReplies } from "../../storyteller/suggestReplies";
import { tellStory } from "../../storyteller/tellStory";
import { findNeed } from "../../talk/findCare";
import { tellOthers } from "../../talk/stayWith";
import { getRoomSnapshot } from "../content/versions";
import type { Party, PartyMember } from "./createParties";
import { getHeard, getNames } from "./needs";
import { isAnswer, isTold, readTold } from "./readTold";

type Turn = {
  /** How many scenes the answer joins. */
  scenes?: number;
  /** A member who needs company: the others wait. */
  needy?: PartyMember;
  /** One of them is no grown-up. */
  isYoung?: boolean;
};

/** The next turn of a party's story: it takes up all that its members have written since the last one. */
export async function tellParty(party: Party, { scenes = 1, needy, isYoung }: Turn = {}) {
  const story = await openStory(getRoomSnapshot(party));
  const heard = getHeard(party, needy);
  const { history, message } = readTold(heard);
  const text = tellStory({
    ...story,
    reader: heard.findLast((each) => !isAnswer(each))?.profile?.nickname,
    roomId: party._id,
    history,
    message,
    scenes,
    isShared: true,
    isYoung,
    others: party.members.map(({ profile }) => profile.nickname),
  });
  return {
    text: tellOthers(text),
    isHelp: findNeed(history, message, story.words.isGrim, getNames(party)) !== undefined,
  };
}

export const findNewestAnswer = ({ messages }: Party) =>
  messages.findLast((message) => isTold(message) && isAnswer(message));

/** What its members may want to do now. */
export async function suggestMoves(party: Party): Promise<string[]> {
  const moves = await suggestReplies(getRoomSnapshot(party), findNewestAnswer(party)?.content ?? "");
  return moves.length ? moves : (party.startingSet?.replySuggestions ?? []);
}
