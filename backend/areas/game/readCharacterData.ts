/*
 * Turns the untyped body of the character builder into checked choices, or throws a refusal with a
 * message for the player. Random choices are settled here, so the result holds real brood and
 * class ids. Nothing is stored, and a refused request leaves no trace.
 */
import type { ARPGTraitCounts } from "@/features/arpg/records/game";
import { ARPG_RANDOM_OPTION_ID, checkInvalidName } from "@/lib/arpg";
import { refuse } from "../../core/HttpError";
import { hasRefusedWord } from "../../core/hasRefusedWord";
import { drawOption, findOption, isHidden, type OptionKind } from "./options";

const MAX_CONCEPT_LENGTH = 300;
const MAX_POINTS = 3;
/**
 * The order matters: readCounts takes its values apart by position as high, medium, low.
 */
const LEVELS = ["high", "medium", "low"] as const;

/**
 * Trimming serves only to detect blank names; the name is returned as it was typed.
 */
export function readName(name: unknown): string {
  if (typeof name !== "string" || !name.trim() || checkInvalidName(name))
    throw refuse("이름은 특수문자 없이 2~12자로 지어 주세요");
  if (hasRefusedWord(name)) throw refuse("쓸 수 없는 이름이에요");
  return name;
}

function readOption(kind: OptionKind, id: unknown): string {
  // A random draw may yield a hidden option. Asking for one by id is refused below with the same
  // message as an unknown id.
  if (id === ARPG_RANDOM_OPTION_ID) return drawOption(kind).id;
  const option = typeof id === "string" ? findOption(kind, id) : undefined;
  if (!option || isHidden(option)) throw refuse("고를 수 없는 종족이나 클래스예요");
  return option.id;
}

function readCounts(counts: unknown): ARPGTraitCounts {
  // Missing counts become 0, so a body without any traits is valid.
  const values = LEVELS.map((level) => (counts as Partial<ARPGTraitCounts> | undefined)?.[level] ?? 0);
  const isWhole = values.every((value) => Number.isInteger(value) && value >= 0);
  // The limit applies to the number of traits, for blessings and penalties separately. One high
  // and two medium make 3 and pass; one more low makes 4 and is refused.
  if (!isWhole || values.reduce((sum, value) => sum + value, 0) > MAX_POINTS)
    throw refuse(`특성 포인트는 ${MAX_POINTS}까지 쓸 수 있어요`);
  const [high = 0, medium = 0, low = 0] = values;
  return { high, medium, low };
}

/** Validates the builder's data and draws random options. */
export function readCharacterData(body: { [field: string]: unknown }) {
  const { name, brood, classCategory, concept, blessing, penalty } = body;
  if (concept !== undefined && (typeof concept !== "string" || concept.length > MAX_CONCEPT_LENGTH))
    throw refuse(`캐릭터 설정은 ${MAX_CONCEPT_LENGTH}자까지 쓸 수 있어요`);
  if (concept && hasRefusedWord(concept)) throw refuse("캐릭터 설정에 쓸 수 없는 표현이 있어요");
  // A blank concept is left out entirely, since spreading an empty string or undefined adds no
  // field.
  return {
    name: readName(name),
    blessing: readCounts(blessing),
    penalty: readCounts(penalty),
    brood: readOption("brood", brood),
    job: readOption("class", classCategory),
    ...(concept?.trim() && { concept }),
  };
}
