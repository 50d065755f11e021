/*
 * Handles what members do in a party, from chatting before the start to playing, skipping and
 * retrying. An action checks its conditions first and returns a failure before anything has
 * changed; then it updates the party, emits events and returns success. Playing messages and
 * fast-forwards pass through `charge`, which leaves the payment in `party.payments` until
 * `answerTurn` uses or refunds it. Sending and skipping hand over to `endTurnWhenDone`, while
 * `proceed` and `retry` start the answer directly. Companions call the same functions as clients.
 */
import type { SocketAck } from "@/features/chat/records";
import type { PartyChatEmoji, PartyChatRequests } from "@/features/partyChat/records";
import { isEmptyMessage } from "@/lib/markdownText";
import { PARTY_MESSAGE_PRICE } from "@/lib/prices";
import { isCrisis } from "../../answers/sensitiveMessages";
import { findPartyModel } from "../../seed/chatModels";
import type { World } from "../../world";
import { checkRequest, failure, MESSAGE_LENGTH, success } from "../chats/requests";
import { getStatus } from "../content/access";
import { answerTurn, endTurnWhenDone } from "./answerTurn";
import { announce } from "./membership";
import { addMessage, addOpening, getActiveMembers, getSender, type Membership, type Party } from "./parties";
import { createPartyEvents } from "./partyEvents";

/** Why members can neither chat nor play at the moment. */
export function getPartyError(world: World, { party }: Pick<Membership, "party">): string | undefined {
  // The first reason that applies wins, so a deleted party is reported as deleted even if its
  // story has become private as well.
  const { story, status, mustUpdate } = party;
  if (status === "deleted") return "파티챗이 삭제되었어요";
  if (world.operator.state.hasPartyBan) return "파티챗 이용이 정지되었어요";
  if (story.isAdult) return "스토리가 언세이프티로 변경되었어요";
  if (getStatus(world, undefined, story) !== "active" || mustUpdate) return "플레이가 제한된 스토리예요";
  if (story.visibility === "private") return "스토리가 비공개되었어요";
  // A lone member is fine while the party waits, but not once it plays: one active member gives
  // undefined in "waiting" and the error in "playing".
  return status === "playing" && getActiveMembers(party).length < 2
    ? "혼자서는 플레이할 수 없어요"
    : undefined;
}

const emojiNames = {
  laugh: "웃음",
  love: "좋아",
  cry: "눈물",
  surprise: "깜짝",
  angry: "버럭",
  sleepy: "졸려",
  cheer: "축하",
  go: "가자",
};

/**
 * Keeps the order of `emojiNames`, which matters because companions pick an emoji by its index.
 */
export const emojis = Object.entries(emojiNames).map(
  ([id, name]): PartyChatEmoji => ({
    _id: id,
    name,
    imageUrl: `/cdn/tavio/graphics/partychat/emoji-${id}.webp`,
  }),
);

type Action<Name extends keyof PartyChatRequests> = (
  world: World,
  membership: Membership,
  request: PartyChatRequests[Name],
) => SocketAck;
/**
 * Requires an action for each request except `enter`. The keys double as socket event names in
 * connect.ts.
 */
type Actions = { [Name in Exclude<keyof PartyChatRequests, "enter">]: Action<Name> };

/** Number of messages in the turn before members can skip it. */
const MIN_MESSAGES_TO_SKIP = 2;

const rejectIfClosed = (world: World, membership: Membership) => {
  const partyError = getPartyError(world, membership);
  return partyError ? failure(403, partyError) : undefined;
};

const rejectIfNotHost = ({ member }: Membership) =>
  member.role === "manager" ? undefined : failure(403, "방장만 할 수 있어요");

/** The newest answer if it failed. The next one uses its payments. */
const findFailedAnswer = ({ messages }: Party) => {
  // Looks at the last assistant message alone, so an older failure no longer counts once a later
  // answer has succeeded.
  const newest = messages.findLast(({ role }) => role === "assistant");
  return newest?.error && newest;
};

/** Charges the member for an answer, or returns an error. */
function charge(world: World, { party, member }: Membership, title: string, message?: string) {
  if (party.status !== "playing") return failure(409, "아직 시작하지 않았어요");
  // Companions pay nothing and leave no entry in `party.payments`, but they still can't write into
  // a running answer.
  if (member.isCompanion) return party.isAnswering ? failure(409, "이미 답변을 쓰고 있어요") : undefined;
  const model = checkRequest(world, {
    model: findPartyModel(party.chatModelId),
    isBusy: party.isAnswering,
    isSent: message !== undefined,
    message,
  });
  // `checkRequest` returns either a failure, recognisable by its `result` field, or the model.
  if ("result" in model) return model;
  // Without a message this is a fast-forward, which is free if the newest answer failed. With a
  // message, only a crisis message is free.
  const isFree = message === undefined ? findFailedAnswer(party) !== undefined : isCrisis(message);
  // A free request still goes through the wallet with an amount of 0 and is recorded below like a
  // paid one.
  const usage = world.wallets.spend(member.userId, isFree ? 0 : PARTY_MESSAGE_PRICE, title);
  if (!usage) return failure(402, "페빗가 부족해요");
  party.payments.push({ userId: member.userId, usage });
  return undefined;
}

/** Requests of members, from clients and companions. */
export const actions: Actions = {
  sendUserTalkMessage(world, membership, { message }) {
    const error = rejectIfClosed(world, membership);
    if (error) return error;
    const content = String(message ?? "");
    // Empty and overlong messages are refused before they are stored, so other members never
    // receive them.
    if (isEmptyMessage(content)) return failure(400, "메시지를 입력해 주세요");
    if (content.length > MESSAGE_LENGTH) return failure(400, `${MESSAGE_LENGTH}자 이하로 입력해 주세요`);
    const { party, member } = membership;
    const stored = addMessage(party, {
      role: "user",
      phase: "waiting",
      content,
      ...getSender(member),
    });
    world.part(createPartyEvents).emit(party._id, "userTalkMessageReceived", stored);
    return success();
  },

  sendPlayingMessage(world, membership, { message }) {
    const { party, member } = membership;
    const closedError = rejectIfClosed(world, membership);
    if (closedError) return closedError;
    const content = String(message ?? "");
    // Only a skipped turn blocks writing. A member whose status is "sent" can write again in the
    // same turn, and each message is charged.
    if (member.turnStatus === "skipped") return failure(409, "이번 턴은 건너뛰었어요");
    if (world.shortcuts.hasUnknown(content, { userId: member.userId, storyId: party.story._id }))
      return failure(404, "단축어를 찾을 수 없어요", "NOT_FOUND_SHORTCUT_COMMAND");
    // Comes after the other checks because it takes the money: a failure returned later would
    // leave a payment for a message that was never stored.
    const error = charge(world, membership, "파티챗 · 플레이 메시지", content);
    if (error) return error;
    const events = world.part(createPartyEvents);
    // `endTurnWhenDone` reads the count and the status, so both must be set before it runs. With
    // two members, the first message gives a count of 1 and the turn waits; the second gives 2,
    // nobody is left at "none", and the answer starts.
    party.turnCount += 1;
    member.turnStatus = "sent";
    const stored = addMessage(party, {
      role: "user",
      phase: "playing",
      content,
      ...getSender(member),
    });
    events.emit(party._id, "playingUserMessageReceived", stored);
    events.emit(party._id, "currentTurnMessageCount", { count: party.turnCount });
    endTurnWhenDone(world, party);
    return success();
  },

  startPartyChat(world, membership) {
    const { party } = membership;
    const error = rejectIfNotHost(membership) ?? rejectIfClosed(world, membership);
    if (error) return error;
    if (party.status !== "waiting") return failure(409, "이미 시작했어요");
    if (getActiveMembers(party).length < 2) return failure(409, "두 명부터 시작할 수 있어요");
    const events = world.part(createPartyEvents);
    // Must be set before the opening is emitted, because companions react to that event and only
    // play in a party that is "playing".
    party.status = "playing";
    announce(world, party, { type: "partyChatStarted", content: "파티챗이 시작되었어요" });
    events.emit(party._id, "partyChatStarted");
    events.emit(party._id, "playingCharacterMessageGenerated", addOpening(party));
    return success();
  },

  skip(world, membership) {
    const { party, member } = membership;
    const error = rejectIfClosed(world, membership);
    if (error) return error;
    // Someone who has written can't skip any more. In a party of two, the other member therefore
    // has to write twice before this one can skip.
    const canSkip =
      party.status === "playing" &&
      !party.isAnswering &&
      member.turnStatus === "none" &&
      party.turnCount >= MIN_MESSAGES_TO_SKIP;
    if (!canSkip) return failure(409, "지금은 건너뛸 수 없어요");
    member.turnStatus = "skipped";
    const content = `${member.profile.nickname}님이 이번 턴을 건너뛰었어요`;
    announce(world, party, { type: "userSkipped", content });
    endTurnWhenDone(world, party);
    return success();
  },

  proceed(world, membership) {
    const { party, member } = membership;
    // `??` stops at the first failure, so the charge at the end happens only if the host may
    // proceed and the turn has at least one message.
    const error =
      rejectIfNotHost(membership) ??
      rejectIfClosed(world, membership) ??
      (party.turnCount < 1 ? failure(409, "아직 플레이 메시지가 없어요") : undefined) ??
      charge(world, membership, "파티챗 · 빠른 진행");
    if (error) return error;
    const content = `${member.profile.nickname}님이 빠른 진행을 사용했어요`;
    announce(world, party, { type: "managerProceed", content });
    // Not awaited, so the acknowledgement doesn't wait for the text. `answerTurn` sets
    // `isAnswering` before its first pause, so the next request already finds the party busy.
    void answerTurn(world, party);
    return success();
  },

  retry(world, membership) {
    const { party } = membership;
    const error = rejectIfNotHost(membership) ?? rejectIfClosed(world, membership);
    if (error) return error;
    // Nothing is charged here: the retry uses whatever payments the failed answer left behind.
    if (party.isAnswering || !findFailedAnswer(party)) return failure(409, "다시 받을 답변이 없어요");
    void answerTurn(world, party);
    return success();
  },

  sendEmoji(world, { party, member }, { partyChatEmojiId }) {
    const emoji = emojis.find(({ _id }) => _id === partyChatEmojiId);
    if (!emoji) return failure(404, "이모티콘을 찾을 수 없어요");
    // Emojis aren't stored as messages; the event is all there is.
    world.part(createPartyEvents).emit(party._id, "emojiReceived", {
      userId: member.userId,
      emojiImageUrl: emoji.imageUrl,
      profileImageUrl: member.profile.profileImageUrl,
    });
    return success();
  },

  startUserTyping(world, { party, member: { userId, profile } }) {
    const typing = { userId, nickname: profile.nickname };
    // The last argument chooses the data by receiver, and gives null for the member who is typing.
    world
      .part(createPartyEvents)
      .emit(party._id, "userTypingStarted", typing, (receiverId) => (receiverId === userId ? null : typing));
    return success();
  },
};
