/*
 * Plays the companions, members without a person behind them who fill up a party and keep it
 * going. It works as a loop: `resume` and the party's events plan steps through `schedule`, a step
 * later calls one of the shared actions, and that action emits events which can plan the next
 * step. Because time passes in between, conditions are checked again when a timer fires, and texts
 * are chosen only then. Chat, emojis and playing messages are answered only if they come from a
 * user, which keeps companions from setting each other off.
 */
import { isAttack, isCrisis } from "../../answers/sensitiveMessages";
import { chooseLeastRecent } from "../../answers/texts";
import { companions, getPartyVoice } from "../../seed/partyTalk";
import type { World } from "../../world";
import { actions, emojis, getPartyError } from "./actions";
import { suggestPartyReplies } from "./answerTurn";
import { join } from "./membership";
import { findHost, getActiveMembers, type Party, type PartyMember, type StoredPartyMessage } from "./parties";
import { createPartyEvents } from "./partyEvents";

const DELAYS_MS = {
  /** Of the first and the second companion. */
  join: [3000, 9000],
  hello: 1500,
  welcome: 4000,
  chat: 2600,
  emoji: 1300,
  /** Leaves time for the countdown before a party starts. */
  playingMessage: 6000,
  nextPlayingMessage: 2500,
  start: 10_000,
  retry: 5000,
};
const TYPING_MS = 1000;
/** The first companion writes twice in each third turn, so that a party of two can skip, too. */
const DOUBLE_MESSAGE_INTERVAL = 3;

/**
 * Reverses the `user-` prefix that `joinParty` puts before the companion's id.
 */
const getCompanionId = ({ userId }: PartyMember) => userId.replace("user-", "");
const getCompanions = (party: Party) => getActiveMembers(party).filter(({ isCompanion }) => isCompanion);
const isFromUser = (party: Party, userId?: string) =>
  party.members.some((member) => member.userId === userId && !member.isCompanion);
/**
 * Gives undefined once all the texts have appeared in the party; `scheduleChat` then sends
 * nothing.
 */
const chooseNew = (party: Party, texts: string[]) =>
  texts.find((text) => !party.messages.some(({ content }) => content === text));

/** Members that the backend plays. They use the same actions as users, for free, and don't answer each other. */
export function createCompanions(world: World) {
  const events = world.part(createPartyEvents);
  const scheduled = new Set<string>();

  /** Runs an action once, if users are connected and the party can go on then. */
  function schedule(party: Party, name: string, delayMs: number, run: () => unknown) {
    // One pending step per party and name. Further triggers are dropped until it fires, so several
    // user messages in a row lead to one reply.
    const key = `${party._id} ${name}`;
    if (scheduled.has(key)) return;
    scheduled.add(key);
    const timer = setTimeout(() => {
      // Freed before the step runs, so that the step itself can plan another under the same name.
      scheduled.delete(key);
      // The party may have closed or lost its clients since the step was planned, in which case it
      // is dropped and not repeated.
      if (!getPartyError(world, { party }) && events.hasClients(party._id)) void run();
    }, delayMs / world.operator.state.answers.speed);
    // A waiting step doesn't keep the Node process alive.
    timer.unref();
  }

  // Shows the typing sign one second before the message: for a chat delay of 2600 ms it appears
  // after 1600 ms, both divided by the current speed.
  const scheduleTyping = (party: Party, member: PartyMember, messageDelayMs: number) =>
    schedule(party, `${member._id} typing`, messageDelayMs - TYPING_MS, () =>
      actions.startUserTyping(world, { party, member }, {}),
    );

  /** The message is chosen when it is sent, because other messages may come before. */
  function scheduleChat(
    party: Party,
    member: PartyMember,
    delayMs: number,
    chooseMessage: () => string | undefined,
  ) {
    scheduleTyping(party, member, delayMs);
    schedule(party, `${member._id} chat`, delayMs, () => {
      const message = chooseMessage();
      if (message) actions.sendUserTalkMessage(world, { party, member }, { message });
    });
  }

  function welcomeMember(party: Party) {
    const [member] = getCompanions(party);
    if (!member) return;
    const { welcome } = getPartyVoice(getCompanionId(member));
    scheduleChat(party, member, DELAYS_MS.welcome, () => chooseNew(party, welcome));
  }

  function answerChat(party: Party, { content }: StoredPartyMessage) {
    const members = getCompanions(party);
    const mentioned = companions.find(({ nickname }) => content.includes(nickname));
    // A companion mentioned by nickname answers if it is still active. Otherwise the message count
    // picks one: with 7 messages and two companions, 7 % 2 is 1, the second. Without companions
    // the index is NaN and nobody answers.
    const member =
      members.find((each) => getCompanionId(each) === mentioned?.id) ??
      members[party.messages.length % members.length];
    if (!member) return;
    const voice = getPartyVoice(getCompanionId(member));
    const chooseAnswer = () => {
      const previousText = party.messages.map((message) => message.content).join("\n");
      // Checked before attacks and topics, so a message that matches several of them gets the
      // crisis answer.
      if (isCrisis(content)) return chooseLeastRecent(previousText, voice.crisis);
      if (isAttack(content)) return chooseLeastRecent(previousText, voice.attack);
      const answers = voice.topics
        .filter(([pattern]) => pattern.test(content))
        .flatMap(([, topicAnswers]) => topicAnswers);
      // Prefers an unused answer on the topic, then an unused general one, and repeats the first
      // topic answer only when both have run out.
      return chooseNew(party, answers) ?? chooseNew(party, voice.other) ?? answers[0];
    };
    scheduleChat(party, member, DELAYS_MS.chat, chooseAnswer);
  }

  function answerEmoji(party: Party) {
    const [member] = getCompanions(party);
    // The message count varies the choice: 10 messages and 8 emojis give index 2, "cry".
    const emoji = emojis[party.messages.length % emojis.length];
    if (member && emoji)
      schedule(party, "emoji", DELAYS_MS.emoji, () =>
        actions.sendEmoji(world, { party, member }, { partyChatEmojiId: emoji._id }),
      );
  }

  /** Sends a suggested reply that wasn't sent in this turn yet. */
  async function sendPlayingMessage(party: Party, member: PartyMember) {
    // Messages after the last assistant message belong to the current turn, including those of
    // other members.
    const start = party.messages.findLastIndex(({ role }) => role === "assistant") + 1;
    const sent = party.messages.slice(start).map(({ content }) => content);
    const replies = (await suggestPartyReplies(party)).filter((reply) => !sent.includes(reply));
    // With no reply left the index is NaN, which leads to the fixed sentence.
    const message = replies[party.messages.length % replies.length] ?? "주위를 한 번 더 둘러본다";
    actions.sendPlayingMessage(world, { party, member }, { message });
  }

  function playTurn(party: Party) {
    if (party.status !== "playing" || party.isAnswering) return;
    // Counts assistant messages up to now, failed ones included. At 3 the first companion writes
    // twice, at 4 it doesn't.
    const turn = party.messages.filter(({ role }) => role === "assistant").length;
    for (const [index, member] of getCompanions(party).entries()) {
      if (member.turnStatus !== "none") continue;
      // Staggers the companions: the first writes after 6000 ms, the second after 8500 ms at speed
      // 1.
      const delayMs = DELAYS_MS.playingMessage + index * DELAYS_MS.nextPlayingMessage;
      scheduleTyping(party, member, delayMs);
      schedule(party, `${member._id} turn`, delayMs, async () => {
        // The status may have changed while the timer ran, for example through an answer in
        // between or a message of its own.
        if (member.turnStatus !== "none") return;
        await sendPlayingMessage(party, member);
        // The second message is planned only after the first has been sent. It isn't blocked by
        // the status "sent", but it is dropped if the answer has already begun.
        if (getCompanionId(member) === companions[0]?.id && turn % DOUBLE_MESSAGE_INTERVAL === 0)
          schedule(party, `${member._id} second message`, DELAYS_MS.nextPlayingMessage, () =>
            party.isAnswering ? undefined : sendPlayingMessage(party, member),
          );
      });
    }
  }

  /** A companion that is the host starts the party, and retries failed answers. */
  function playHost(party: Party) {
    const host = findHost(party);
    if (!host?.isCompanion) return;
    const membership = { party, member: host };
    if (party.status === "waiting")
      schedule(party, "start", DELAYS_MS.start, () => actions.startPartyChat(world, membership, {}));
    else schedule(party, "retry", DELAYS_MS.retry, () => actions.retry(world, membership, {}));
  }

  /** Lets companions join. In parties for three or more, one place stays free for users. */
  function joinParty(party: Party) {
    const { maxMemberCount } = party;
    // A party for five takes four members at most through companions, a party for two can be
    // filled completely.
    const maxMembers = maxMemberCount > 2 ? maxMemberCount - 1 : maxMemberCount;
    const joining = companions.slice(0, world.operator.state.partyCompanions);
    for (const [index, { id, ...profile }] of joining.entries())
      schedule(party, `${id} joins`, DELAYS_MS.join[index] ?? 0, () => {
        const userId = `user-${id}`;
        const wasMember = party.members.some((member) => member.userId === userId);
        // Looks through all members, not just the active ones, so a companion that has left
        // doesn't come back. The place is counted now because users may have joined during the
        // delay.
        if (wasMember || party.status !== "waiting" || getActiveMembers(party).length >= maxMembers) return;
        const profileImageUrl = `/cdn/people/${id}_w200.webp`;
        const member = join(world, party, {
          userId,
          profile: { ...profile, profileImageUrl },
          isCompanion: true,
        });
        scheduleChat(party, member, DELAYS_MS.hello, () => chooseNew(party, getPartyVoice(id).hello));
      });
  }

  events.subscribe((partyId, event, data) => {
    const party = world.parties.get(partyId);
    if (!party) return;
    // The data differs by event, so its fields are read as optional.
    const { userId, system } = (data ?? {}) as Partial<StoredPartyMessage>;
    const isUserEvent = isFromUser(party, userId);
    // The newcomer is the last member in the list. A companion that joins isn't welcomed.
    if (system?.type === "userEntered" && !party.members.at(-1)?.isCompanion) welcomeMember(party);
    if (event === "userTalkMessageReceived" && isUserEvent) answerChat(party, data as StoredPartyMessage);
    if (event === "emojiReceived" && isUserEvent) answerEmoji(party);
    if (event === "playingCharacterMessageGenerated") playTurn(party);
    if (event === "playingUserMessageReceived" && isUserEvent) playTurn(party);
    if (event === "generationError") playHost(party);
  });

  return {
    /** Continues a party when a user connects. */
    resume(party: Party) {
      const host = findHost(party);
      // Companions join only while a user's party is waiting. Repeated connections do no harm, as
      // pending steps and existing members are skipped.
      if (host && !host.isCompanion && party.status === "waiting") joinParty(party);
      playHost(party);
      playTurn(party);
    },
  };
}
