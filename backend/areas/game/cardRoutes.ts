/*
 * Serves a player's character cards: listing, name checks, creation, changes and deletion.
 * Creation reads and checks the whole request, then takes the payment, draws traits and stats and
 * stores the card; a refusal on the way to the payment costs nothing. Routes for a single card go
 * through `findCard`, so they reach only the user's own cards. Cards are shared through the
 * world's `createCards` part and are changed in place.
 */
import { randomUUID } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import type { ARPGTraitCounts, ARPGUpdatedType } from "@/features/arpg/records/game";
import { ARPG_PEBBIT_COST, ARPG_RANDOM_OPTION_ID, checkInvalidName } from "@/lib/arpg";
import type { Area } from "../../core/createService";
import { badRequest, HttpError, refuse } from "../../core/HttpError";
import { hasRefusedWord } from "../../core/input";
import { legends } from "../../seed/game/rankings";
import type { World } from "../../world";
import { isHostedPicture } from "../uploads/pictureUrls";
import { createCards, findCard, toCharacterCard } from "./cards";
import { createCard, discoverHidden, drawTraits, rollStats } from "./createCard";
import { findGame } from "./games";
import { drawOption, findOption, isHidden, type OptionKind } from "./options";

const MAX_CONCEPT_LENGTH = 300;
const MAX_POINTS = 3;
const LEVELS = ["high", "medium", "low"] as const;

function readName(name: unknown): string {
  if (typeof name !== "string" || !name.trim() || checkInvalidName(name))
    throw refuse("이름은 특수문자 없이 2~12자로 지어 주세요");
  if (hasRefusedWord(name)) throw refuse("쓸 수 없는 이름이에요");
  return name;
}

/**
 * The random id is resolved here, so the card stores a concrete option. Unknown and hidden options
 * get the same refusal.
 */
function readOption(kind: OptionKind, id: unknown): string {
  if (id === ARPG_RANDOM_OPTION_ID) return drawOption(kind).id;
  const option = typeof id === "string" ? findOption(kind, id) : undefined;
  if (!option || isHidden(option)) throw refuse("고를 수 없는 종족이나 클래스예요");
  return option.id;
}

function readCounts(counts: unknown): ARPGTraitCounts {
  // A level that is left out counts as 0, and so does each level if no counts are sent.
  const values = LEVELS.map((level) => (counts as Partial<ARPGTraitCounts> | undefined)?.[level] ?? 0);
  // The sum alone isn't enough: 8, -5 and 0 add up to 3 and would pass.
  const isWhole = values.every((value) => Number.isInteger(value) && value >= 0);
  if (!isWhole || values.reduce((sum, value) => sum + value, 0) > MAX_POINTS)
    throw refuse(`특성 포인트는 ${MAX_POINTS}까지 쓸 수 있어요`);
  // The values are in the order of `LEVELS`, so changing that order means changing this line.
  const [high = 0, medium = 0, low = 0] = values;
  return { high, medium, low };
}

/** Validates the builder's data and draws random options. */
function readCharacterData(body: { [field: string]: unknown }) {
  const { name, brood, classCategory, concept, blessing, penalty } = body;
  if (concept !== undefined && (typeof concept !== "string" || concept.length > MAX_CONCEPT_LENGTH))
    throw refuse(`캐릭터 설정은 ${MAX_CONCEPT_LENGTH}자까지 쓸 수 있어요`);
  // An empty concept is accepted here, and a blank one is left out of the result below.
  if (concept && hasRefusedWord(concept)) throw refuse("캐릭터 설정에 쓸 수 없는 표현이 있어요");
  return {
    name: readName(name),
    blessing: readCounts(blessing),
    penalty: readCounts(penalty),
    brood: readOption("brood", brood),
    job: readOption("class", classCategory),
    ...(concept?.trim() && { concept }),
  };
}

const DEFAULT_LIMIT = 3;
const STAT_SUM = 70;

/**
 * Uses the number in the operator's flag only while the flag is on; a missing flag or another kind
 * of payload gives 3.
 */
function getCardLimit({ operator }: World): number {
  const { isOn, payload } = operator.state.flags["contents-fe-arpg-config"] ?? {};
  const limit = (payload as { maxCharacterCount?: unknown } | undefined)?.maxCharacterCount;
  return isOn && typeof limit === "number" ? limit : DEFAULT_LIMIT;
}

/**
 * Names of legends are taken in each game, names of cards only within their own game, whoever owns
 * them.
 */
const isNameTaken = (world: World, gameId: string, name: string) =>
  legends.some(([legend]) => legend === name) || world.part(createCards).hasName(gameId, name);

/** Validates everything before the payment. */
function createCharacter(world: World, userId: string, gameId: string, body: Record<string, unknown>) {
  // This function has no `await`, so no other request can slip in between the checks for limit and
  // name and the moment the card is added.
  const cards = world.part(createCards);
  const limit = getCardLimit(world);
  const { blessing, penalty, ...choices } = readCharacterData(body);
  // Uses "at least" because the operator can lower the limit below the number of existing cards.
  if (cards.of(userId, gameId).length >= limit)
    throw refuse(`캐릭터는 최대 ${limit}개까지 생성할 수 있어요`, 409);
  if (isNameTaken(world, gameId, choices.name))
    throw refuse("이 이름은 이미 누군가의 운명을 품고 있습니다.", 409);
  // The last step that can refuse, after the checks for input, limit and name.
  if (!world.wallets.spend(userId, ARPG_PEBBIT_COST.CHARACTER_CREATE, "별무리 연대기 · 캐릭터 생성"))
    throw new HttpError(402, "Too few pebbits", { userMessage: "페빗가 부족해요" });

  const id = randomUUID();
  // Traits come first because they change the sum for the stats: a `statChange` of 5 makes it 75.
  const { traits, statChange } = drawTraits(id, { blessing, penalty });
  const stats = rollStats(id, STAT_SUM + statChange);
  const card = createCard({ id, userId, gameId, ...choices, traits, stats });
  cards.add(card);
  discoverHidden(world, card);
  return card;
}

/**
 * Divided by the operator's speed: at speed 50 the wait is 50 ms.
 */
const CREATION_MS = 2500;
const UPDATED_TYPES: ARPGUpdatedType[] = ["item", "relationship", "skill", "stat"];

export const cardRoutes: Area = ({ world, services: { tavio, gen } }) => {
  const cards = world.part(createCards);
  const list = "/games/:gameId/character-cards";
  const one = `${list}/:cardId`;

  tavio.get(list, ({ user, params }) => {
    const { _id } = findGame(params.gameId);
    return { characterCards: cards.of(user.id, _id).map(toCharacterCard) };
  });
  // A free name gives an empty success and a taken one a 409. `readName` applies the same rules as
  // creation, so an invalid name is refused too.
  tavio.get(`${list}/name/exists`, ({ params, query }) => {
    const { _id } = findGame(params.gameId);
    if (isNameTaken(world, _id, readName(query.name)))
      throw refuse("이 이름은 이미 누군가의 운명을 품고 있습니다.", 409);
  });
  gen.post(list, async ({ user, params, body }) => {
    const card = createCharacter(world, user.id, findGame(params.gameId)._id, body);
    // The card is already paid for and stored, so the wait delays only the answer.
    await wait(CREATION_MS / world.operator.state.answers.speed);
    return toCharacterCard(card);
  });

  tavio.get(one, (request) => toCharacterCard(findCard(world, request)));
  tavio.patch(one, (request) => {
    const card = findCard(world, request);
    const { profileImage, updatedTypes } = request.body;
    // Both fields are checked before either is assigned, so a refused request changes nothing.
    if (profileImage !== undefined && !isHostedPicture(profileImage)) throw badRequest("No such picture");
    if (
      updatedTypes !== undefined &&
      !(Array.isArray(updatedTypes) && updatedTypes.every((type) => UPDATED_TYPES.includes(type)))
    )
      throw badRequest("Unknown updated type");
    if (profileImage !== undefined) card.profileImage = profileImage;
    // Replaces the whole list, so an empty array clears it.
    if (updatedTypes !== undefined) card.updatedTypes = updatedTypes;
    return toCharacterCard(card);
  });
  // Another player's card is not found, so it can't be removed.
  tavio.delete(one, (request) => cards.remove(findCard(world, request)));
};
