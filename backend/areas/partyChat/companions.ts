import { companions, getPartyVoice, type PartyVoice } from "../../seed/partyTalk";
import { chooseOldest } from "../../talk/chooseOldest";
import { findCare } from "../../talk/findCare";
import { hearHarm } from "../../talk/hearHarm";
import { spokenHelp } from "../../talk/spokenHelp";
import { stayWith } from "../../talk/stayWith";
import type { World } from "../../world";
import { acts } from "./acts";
import { findHost, getPresent, type Party, type PartyMember, type StoredPartyMessage } from "./createParties";
import { createPartyLine } from "./createPartyLine";
import { emojis } from "./emojis";
import { findNeedy } from "./findNeedy";
import { getObstacle } from "./getObstacle";
import { join } from "./membership";
import { getNames } from "./needs";
import { findNewestAnswer, suggestMoves } from "./tellParty";

/** From when on somebody does something, at a person's pace. */
const AFTER = {
  entry: [3000, 9000],
  hello: 1500,
  /** Whoever joins needs a moment to come in. */
  welcome: 4000,
  talk: 2600,
  emoji: 1300,
  /** The start's countdown is over by then. */
  answer: 6000,
  nextWriter: 2500,
  start: 10_000,
  retry: 5000,
};
const TYPING_MS = 1000;
/** So often the first companion writes twice: somebody alone with them can pass a turn, too. */
const DOUBLE_TURN = 3;

const BACK_TO_THE_STORY = ["하던 이야기로 돌아간다", "옆에서 걸음을 맞춘다"];

const getId = ({ userId }: PartyMember) => userId.replace("user-", "");

/** What to say to who has cried for help, here or in the story, until they have gone on. */
function findCompany(voice: PartyVoice, party: Party, userId?: string): string | undefined {
  const said = party.messages.filter((message) => message.userId === userId).map(({ content }) => content);
  const care = findCare(said, false, getNames(party));
  if (!care || care.step === "over") return undefined;
  const told = party.messages.map(({ content }) => content).join("\n");
  return stayWith(voice.help, told, care, spokenHelp).join("\n");
}

/** The people whom the backend plays. They use what everybody uses, pay nothing and never answer each other. */
export function playCompanions(world: World) {
  const line = world.part(createPartyLine);
  const waiting = new Set<string>();

  /** They rest while nobody real is there, and where nobody can play. */
  function later(party: Party, what: string, ms: number, run: () => unknown) {
    const key = `${party._id} ${what}`;
    if (waiting.has(key)) return;
    waiting.add(key);
    const timer = setTimeout(() => {
      waiting.delete(key);
      if (!getObstacle(world, { party }) && line.isHeard(party._id)) void run();
    }, ms / world.operator.state.storyteller.speed);
    timer.unref();
  }

  const getPlayed = (party: Party) => getPresent(party).filter(({ isCompanion }) => isCompanion);
  const isReal = (party: Party, userId?: string) =>
    party.members.some((member) => member.userId === userId && !member.isCompanion);

  /** Types for a moment, then says it. */
  function say(party: Party, member: PartyMember, ms: number, choose: () => string | undefined) {
    later(party, `${member._id} typing`, ms - TYPING_MS, () =>
      acts.startUserTyping(world, { party, member }, {}),
    );
    later(party, `${member._id} talk`, ms, () => {
      const message = choose();
      if (message) acts.sendUserTalkMessage(world, { party, member }, { message });
    });
  }

  const chooseNew = (party: Party, lines: string[]) =>
    lines.find((text) => !party.messages.some(({ content }) => content === text));

  function greet(party: Party) {
    const [member] = getPlayed(party);
    if (member)
      say(party, member, AFTER.welcome, () => chooseNew(party, getPartyVoice(getId(member)).welcome));
  }

  function answerTalk(party: Party, { content, userId }: StoredPartyMessage) {
    const played = getPlayed(party);
    const called = companions.find(({ nickname }) => content.includes(nickname));
    const member =
      played.find((each) => getId(each) === called?.id) ?? played[party.messages.length % played.length];
    if (!member) return;
    const voice = getPartyVoice(getId(member));
    const findWords = () => findCompany(voice, party, userId);
    if (findWords()) return say(party, member, AFTER.talk, findWords);
    if (hearHarm(content, false, getNames(party)) === "hurt") {
      const told = party.messages.map((message) => message.content).join("\n");
      return say(party, member, AFTER.talk, () => chooseOldest(told, voice.hurt));
    }
    const heard = voice.onTopic.filter(([sign]) => sign.test(content)).flatMap(([, answers]) => answers);
    say(
      party,
      member,
      AFTER.talk,
      () => chooseNew(party, heard) ?? chooseNew(party, voice.other) ?? heard[0],
    );
  }

  const getStay = (member: PartyMember) => `"${getPartyVoice(getId(member)).help.company}"`;

  /** While somebody needs help, each of them says once that they are there, and leaves them the word. */
  const isWaiting = (party: Party) => findNeedy(world, party) !== undefined;
  const isSilent = (party: Party, member: PartyMember) =>
    isWaiting(party) && party.messages.some(({ content }) => content === getStay(member));

  async function write(party: Party, member: PartyMember) {
    const start = party.messages.findLastIndex(({ role }) => role === "assistant") + 1;
    const written = party.messages.slice(start).map(({ content }) => content);
    const suggested = findNewestAnswer(party)?.isHelp ? BACK_TO_THE_STORY : await suggestMoves(party);
    const moves = suggested.filter((move) => !written.includes(move));
    const move = moves[party.messages.length % moves.length] ?? "주위를 한 번 더 둘러본다";
    const message = isWaiting(party) ? getStay(member) : move;
    acts.sendPlayingMessage(world, { party, member }, { message });
  }

  function playTurn(party: Party) {
    if (party.status !== "playing" || party.isAnswering) return;
    const turn = party.messages.filter(({ role }) => role === "assistant").length;
    for (const [index, member] of getPlayed(party).entries()) {
      if (member.turnStatus !== "none") continue;
      const ms = AFTER.answer + index * AFTER.nextWriter;
      later(
        party,
        `${member._id} typing`,
        ms - TYPING_MS,
        () => isSilent(party, member) || acts.startUserTyping(world, { party, member }, {}),
      );
      later(party, `${member._id} turn`, ms, async () => {
        if (member.turnStatus !== "none" || isSilent(party, member)) return;
        await write(party, member);
        if (getId(member) === companions[0]?.id && turn % DOUBLE_TURN === 0)
          later(
            party,
            `${member._id} more`,
            AFTER.nextWriter,
            () => !party.isAnswering && !isWaiting(party) && write(party, member),
          );
      });
    }
  }

  function leadOn(party: Party) {
    const host = findHost(party);
    if (!host?.isCompanion) return;
    if (party.status === "waiting")
      later(party, "start", AFTER.start, () => acts.startPartyChat(world, { party, member: host }, {}));
    else later(party, "retry", AFTER.retry, () => acts.retry(world, { party, member: host }, {}));
  }

  /** From three places on, one stays free for somebody real. */
  function bringIn(party: Party) {
    const places = party.maxMemberCount > 2 ? party.maxMemberCount - 1 : party.maxMemberCount;
    for (const [index, { id, ...profile }] of companions
      .slice(0, world.operator.state.partyCompanions)
      .entries())
      later(party, `${id} comes`, AFTER.entry[index] ?? 0, () => {
        const userId = `user-${id}`;
        const isKnown = party.members.some((member) => member.userId === userId);
        if (isKnown || party.status !== "waiting" || getPresent(party).length >= places) return;
        const profileImageUrl = `/cdn/people/${id}_w200.webp`;
        const member = join(world, party, {
          userId,
          profile: { ...profile, profileImageUrl },
          isCompanion: true,
        });
        say(party, member, AFTER.hello, () => chooseNew(party, getPartyVoice(id).hello));
      });
  }

  line.listen((partyId, event, data) => {
    const party = world.parties.get(partyId);
    if (!party) return;
    const { userId, system } = (data ?? {}) as Partial<StoredPartyMessage>;
    const newest = party.members.at(-1);
    if (system?.type === "userEntered" && !newest?.isCompanion) greet(party);
    if (event === "userTalkMessageReceived" && isReal(party, userId))
      answerTalk(party, data as StoredPartyMessage);
    if (event === "emojiReceived" && isReal(party, userId)) {
      const [member] = getPlayed(party);
      const emoji = emojis[party.messages.length % emojis.length];
      if (member && emoji)
        later(party, "emoji", AFTER.emoji, () =>
          acts.sendEmoji(world, { party, member }, { partyChatEmojiId: emoji._id }),
        );
    }
    const isGoingOn = event === "playingUserMessageReceived" && isReal(party, userId);
    if (event === "playingCharacterMessageGenerated" || isGoingOn) playTurn(party);
    if (event === "generationError") leadOn(party);
  });

  return {
    /** Somebody real is there, for the first time or again. */
    welcome(party: Party) {
      const host = findHost(party);
      if (host && !host.isCompanion && party.status === "waiting") bringIn(party);
      leadOn(party);
      playTurn(party);
    },
  };
}
