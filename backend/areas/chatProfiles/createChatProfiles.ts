/*
 * Keeps each user's personas in memory and makes sure that a list with any personas has exactly
 * one representative. Adding, changing and removing all go through `save`, which replaces the list
 * with fresh copies and settles who represents the user. Objects handed out earlier therefore go
 * stale, which is why `add` and `change` look the persona up again for their answer. Rooms refer
 * to a persona by id and get it through `getPersona`.
 */
import type { ChatProfileData } from "@/features/chatProfiles/records";
import { EMOJI_REGEX, SPECIAL_WORD_REGEX } from "@/lib/names";
import { notFound, refuse } from "../../core/HttpError";
import type { World } from "../../world";

type Change = { name?: unknown; information?: unknown; isRepresentative?: unknown };

const MAX_PROFILES = 10;
const NAME_LENGTH = 12;
const INFORMATION_LENGTH = 100;

const FIRST: ChatProfileData[] = [
  { _id: "persona-1", name: "지우", information: "스물아홉, 밤에 글을 쓰는 사람", isRepresentative: true },
  {
    _id: "persona-2",
    name: "서리",
    information: "왕립 기록관 수습. 거짓말을 못한다",
    isRepresentative: false,
  },
  { _id: "persona-3", name: "무명", isRepresentative: false },
];

/**
 * Throws before anything is saved, so a refused body leaves the list as it was. Missing or null
 * texts count as empty.
 */
function readTexts({ name, information }: Change) {
  const texts = { name: String(name ?? "").trim(), information: String(information ?? "").trim() };
  if (!texts.name || texts.name.length > NAME_LENGTH) throw refuse("이름은 1자부터 12자까지 쓸 수 있어요");
  if (SPECIAL_WORD_REGEX.test(texts.name) || EMOJI_REGEX.test(texts.name))
    throw refuse("이름에는 특수문자를 사용할 수 없습니다");
  if (texts.information.length > INFORMATION_LENGTH) throw refuse("정보는 100자까지 쓸 수 있어요");
  // Empty information becomes undefined, which JSON leaves out.
  return { name: texts.name, information: texts.information || undefined };
}

/** Personas of all users, oldest first. One of each user's is the representative. */
export function createChatProfiles() {
  const lists = new Map<string, ChatProfileData[]>([["user-jiu", FIRST]]);
  // Starts at 3, so the first added persona is `persona-4`. The counter serves all users and
  // doesn't go down, so a deleted persona's id isn't given out again.
  let count = FIRST.length;
  const of = (userId: string) => lists.get(userId) ?? [];
  const find = (userId: string, id: string) => {
    const found = of(userId).find(({ _id }) => _id === id);
    if (!found) throw notFound("chat profile");
    return found;
  };
  /** Saves the list with one representative: the given one, the current one or the oldest. */
  const save = (userId: string, list: ChatProfileData[], representative?: string) => {
    // If `persona-1` represents the user and is removed, neither of the first two choices applies
    // and `persona-2`, now the oldest, takes over. An empty list leaves nobody to mark.
    const chosen =
      representative ?? list.find(({ isRepresentative }) => isRepresentative)?._id ?? list[0]?._id;
    lists.set(
      userId,
      list.map((each) => ({ ...each, isRepresentative: each._id === chosen })),
    );
  };
  return {
    of,
    find,
    representativeOf: (userId: string) => of(userId).find(({ isRepresentative }) => isRepresentative),
    add(userId: string, body: Change) {
      if (of(userId).length >= MAX_PROFILES) throw refuse("대화 프로필은 10개까지 만들 수 있어요");
      // Added as no representative, yet `save` promotes it if it is the user's only persona.
      const added = { _id: `persona-${++count}`, ...readTexts(body), isRepresentative: false };
      save(userId, [...of(userId), added]);
      return find(userId, added._id);
    },
    change(userId: string, id: string, body: Change) {
      const old = find(userId, id);
      // A body that only sets the representative has no name, and `readTexts` would refuse it.
      const changed = body.name === undefined ? old : { ...old, ...readTexts(body) };
      // Only true has an effect: a persona loses the role when another takes it, not by being sent
      // false.
      save(
        userId,
        of(userId).map((each) => (each._id === id ? changed : each)),
        body.isRepresentative === true ? id : undefined,
      );
      return find(userId, id);
    },
    remove(userId: string, id: string) {
      // Called for its error, so that an unknown id is reported and not silently ignored.
      find(userId, id);
      save(
        userId,
        of(userId).filter(({ _id }) => _id !== id),
      );
    },
  };
}

type Room = { userId: string; chatProfileId?: string };

/** The user's persona in a room, or the representative one if it was deleted. */
export function getPersona(world: World, { userId, chatProfileId }: Room) {
  const profiles = world.part(createChatProfiles);
  // A room without a persona id matches none and gets the representative too; a user without
  // personas gets undefined.
  return profiles.of(userId).find(({ _id }) => _id === chatProfileId) ?? profiles.representativeOf(userId);
}
