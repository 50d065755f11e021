/*
 * Checks what users send for a profile, a title or a chat model, and returns clean values or
 * throws an HTTP error. Texts pass through `readText`, which handles length and refused words,
 * before the callers add their own rules.
 */
import type { PartyProfile } from "@/features/partyChat/records";
import { badRequest, HttpError, refuse } from "../../core/HttpError";
import { hasRefusedWord } from "../../core/input";
import { findPartyModel } from "../../seed/chatModels";
import { isHostedPicture } from "../uploads/pictureUrls";
import { getActiveMembers, type Party } from "./parties";

const DEFAULT_PICTURE = "/cdn/tavio/graphics/partychat/default_profile.webp";

function readText(value: unknown, maxLength: number): string | undefined {
  // Missing and empty texts both become undefined, which lets callers decide whether the field is
  // required. Null is not accepted as missing: it fails the type check below.
  if (value === undefined || value === "") return undefined;
  if (typeof value !== "string" || value.length > maxLength) throw badRequest("A text is too long");
  if (hasRefusedWord(value)) throw refuse("사용할 수 없는 단어가 있어요");
  return value;
}

/** Control characters, which would break system messages that contain the name. */
const FORMATTING = /[\p{Cc}\u200E\u200F\u202A-\u202E\u2066-\u2069]/u;

/** Reads a nickname that is unique in the party. */
export function readNickname(value: unknown, party?: Party, userId?: string): string {
  const nickname = readText(value, 12);
  if (!nickname) throw refuse("이름을 입력해 주세요");
  if (FORMATTING.test(nickname)) throw refuse("사용할 수 없는 문자가 있어요");
  // The user's own entry is skipped, so members can save their profile without changing their
  // name. Without a party, as when one is being created, there is nothing to compare with.
  const isTaken =
    party &&
    getActiveMembers(party).some((each) => each.userId !== userId && each.profile.nickname === nickname);
  if (isTaken) throw new HttpError(409, "The name is taken", { userMessage: "이미 사용 중인 이름이에요" });
  return nickname;
}

export function readProfile(
  body: Partial<PartyProfile> | null | undefined,
  party?: Party,
  userId?: string,
): PartyProfile {
  const sent = body ?? {};
  // The default fills in for undefined and goes through the same check as a sent picture, so
  // `isHostedPicture` has to accept it.
  const { profileImageUrl = DEFAULT_PICTURE } = sent;
  if (!isHostedPicture(profileImageUrl)) throw badRequest("The picture isn't one of ours");
  const description = readText(sent.description, 25);
  const information = readText(sent.information, 100);
  return {
    nickname: readNickname(sent.nickname, party, userId),
    profileImageUrl,
    ...(description && { description }),
    ...(information && { information }),
  };
}

export function readTitle(value: unknown): string {
  const title = readText(value, 32);
  // Together with the limit above, a title has 2 to 32 characters, counted as UTF-16 units.
  if (!title || title.length < 2) throw refuse("채팅방 제목을 두 글자 이상 입력해 주세요");
  return title;
}

export function readPartyModel(id: unknown): string {
  const model = findPartyModel(String(id));
  // Deleted and blocked models are refused here, though parties that already use a deleted one can
  // still be presented.
  if (!model || model.deletedAt || model.isBlock) throw badRequest("No such chat mode");
  return model._id;
}
