/*
 * Creates a character for a payment: it reads the request, checks the card limit and the name,
 * takes the pebbits, then rolls and stores the card. It runs without awaiting anything, so no
 * other request can take the name or the last free place between the checks and the add.
 */
import { randomUUID } from "node:crypto";
import { ARPG_PEBBIT_COST } from "@/lib/arpg";
import { HttpError, refuse } from "../../core/HttpError";
import { legends } from "../../seed/game/rankings";
import type { World } from "../../world";
import { createCard, rollStats } from "./createCard";
import { createCards } from "./createCards";
import { discoverHidden } from "./discoverHidden";
import { drawTraits } from "./drawTraits";
import { readCharacterData } from "./readCharacterData";

const DEFAULT_LIMIT = 3;
const STAT_SUM = 70;

function getCardLimit({ operator }: World): number {
  const { isOn, payload } = operator.state.flags["contents-fe-arpg-config"] ?? {};
  // The payload is untyped, so a limit that is not a number falls back to the default, just as a
  // switched-off flag does.
  const limit = (payload as { maxCharacterCount?: unknown } | undefined)?.maxCharacterCount;
  return isOn && typeof limit === "number" ? limit : DEFAULT_LIMIT;
}

/**
 * Legends count as taken because they appear by name among the ranking's rivals. The comparison is
 * exact, including case and spaces.
 */
export const isNameTaken = (world: World, gameId: string, name: string) =>
  legends.some(([legend]) => legend === name) || world.part(createCards).hasName(gameId, name);

/** Validates everything before the payment. */
export function createCharacter(world: World, userId: string, gameId: string, body: Record<string, unknown>) {
  const cards = world.part(createCards);
  const limit = getCardLimit(world);
  const { blessing, penalty, ...choices } = readCharacterData(body);
  if (cards.of(userId, gameId).length >= limit)
    throw refuse(`캐릭터는 최대 ${limit}개까지 생성할 수 있어요`, 409);
  if (isNameTaken(world, gameId, choices.name))
    throw refuse("이 이름은 이미 누군가의 운명을 품고 있습니다.", 409);
  // Spending comes after the checks, since a refusal after it would have to return the pebbits.
  if (!world.wallets.spend(userId, ARPG_PEBBIT_COST.CHARACTER_CREATE, "별무리 연대기 · 캐릭터 생성"))
    throw new HttpError(402, "Too few pebbits", { userMessage: "페빗가 부족해요" });

  const id = randomUUID();
  // One id seeds both draws. With a statChange of -2, the stats below share 70 - 2 = 68 points.
  const { traits, statChange } = drawTraits(id, { blessing, penalty });
  const stats = rollStats(id, STAT_SUM + statChange);
  const card = createCard({ id, userId, gameId, ...choices, traits, stats });
  cards.add(card);
  discoverHidden(world, card);
  return card;
}
