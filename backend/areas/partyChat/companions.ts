import { isAttack, isCrisis } from "../../answers/sensitiveMessages";
import { chooseLeastRecent } from "../../answers/texts";
import { companions, getPartyVoice } from "../../seed/partyTalk";
import type { World } from "../../world";
import { actions, emojis, getPartyError } from "./actions";
import { suggestPartyReplies } from "./answerTurn";
import { join } from "./membership";
import { findHost, getActiveMembers, type Party, type PartyMember, type StoredPartyMessage } from "./parties";
import { createPartyEvents } from "./partyEvents";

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

const getId = ({ userId }: PartyMember) => userId.replace("user-", "");

/** The people whom the backend plays. They use what everybody uses, pay nothing and never answer each other. */
export function createCompanions(world: World) {
  const line = world.part(createPartyEvents);
  const waiting = new Set<string>();

  /** They rest while nobody real is there, and where nobody can play. */
  function later(party: Party, what: string, ms: number, run: () => unknown) {
    const key = `${party._id} ${what}`;
    if (waiting.has(key)) return;
    waiting.add(key);
    const timer = setTimeout(() => {
      waiting.delete(key);
      if (!getPartyError(world, { party }) && line.isHeard(party._id)) void run();
    }, ms / world.operator.state.storyteller.speed);
    timer.unref();
  }

  const getPlayed = (party: Party) => getActiveMembers(party).filter(({ isCompanion }) => isCompanion);
  const isReal = (party: Party, userId?: string) =>
    party.members.some((member) => member.userId === userId && !member.isCompanion);

  /** Types for a moment, then says it. */
  function say(party: Party, member: PartyMember, ms: number, choose: () => string | undefined) {
    later(party, `${member._id} typing`, ms - TYPING_MS, () =>
      actions.startUserTyping(world, { party, member }, {}),
    );
    later(party, `${member._id} talk`, ms, () => {
      const message = choose();
      if (message) actions.sendUserTalkMessage(world, { party, member }, { message });
    });
  }

  const chooseNew = (party: Party, lines: string[]) =>
    lines.find((text) => !party.messages.some(({ content }) => content === text));

  function greet(party: Party) {
    const [member] = getPlayed(party);
    if (member)
      say(party, member, AFTER.welcome, () => chooseNew(party, getPartyVoice(getId(member)).welcome));
  }

  function answerTalk(party: Party, { content }: StoredPartyMessage) {
    const played = getPlayed(party);
    const called = companions.find(({ nickname }) => content.includes(nickname));
    const member =
      played.find((each) => getId(each) === called?.id) ?? played[party.messages.length % played.length];
    if (!member) return;
    const voice = getPartyVoice(getId(member));
    const [alone] = [isCrisis(content) && voice.crisis, isAttack(content) && voice.attack].filter(
      (lines) => lines !== false,
    );
    const told = party.messages.map((message) => message.content).join("\n");
    if (alone) return say(party, member, AFTER.talk, () => chooseLeastRecent(told, alone));
    const heard = voice.onTopic
      .filter(([pattern]) => pattern.test(content))
      .flatMap(([, answers]) => answers);
    say(
      party,
      member,
      AFTER.talk,
      () => chooseNew(party, heard) ?? chooseNew(party, voice.other) ?? heard[0],
    );
  }

  async function write(party: Party, member: PartyMember) {
    const start = party.messages.findLastIndex(({ role }) => role === "assistant") + 1;
    const written = party.messages.slice(start).map(({ content }) => content);
    const moves = (await suggestPartyReplies(party)).filter((move) => !written.includes(move));
    const message = moves[party.messages.length % moves.length] ?? "주위를 한 번 더 둘러본다";
    actions.sendPlayingMessage(world, { party, member }, { message });
  }

  function playTurn(party: Party) {
    if (party.status !== "playing" || party.isAnswering) return;
    const turn = party.messages.filter(({ role }) => role === "assistant").length;
    for (const [index, member] of getPlayed(party).entries()) {
      if (member.turnStatus !== "none") continue;
      const ms = AFTER.answer + index * AFTER.nextWriter;
      later(party, `${member._id} typing`, ms - TYPING_MS, () =>
        actions.startUserTyping(world, { party, member }, {}),
      );
      later(party, `${member._id} turn`, ms, async () => {
        if (member.turnStatus !== "none") return;
        await write(party, member);
        if (getId(member) === companions[0]?.id && turn % DOUBLE_TURN === 0)
          later(
            party,
            `${member._id} more`,
            AFTER.nextWriter,
            () => !party.isAnswering && write(party, member),
          );
      });
    }
  }

  function leadOn(party: Party) {
    const host = findHost(party);
    if (!host?.isCompanion) return;
    if (party.status === "waiting")
      later(party, "start", AFTER.start, () => actions.startPartyChat(world, { party, member: host }, {}));
    else later(party, "retry", AFTER.retry, () => actions.retry(world, { party, member: host }, {}));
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
        if (isKnown || party.status !== "waiting" || getActiveMembers(party).length >= places) return;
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
          actions.sendEmoji(world, { party, member }, { partyChatEmojiId: emoji._id }),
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
