/*
 * Turns the stored card into the record that clients receive, resolving the ids of brood and class
 * into names and the bond, a position in the list of bonds, into its entry.
 */
import type { ARPGCharacterCard } from "@/features/arpg/records/game";
import { bonds } from "../../seed/game/world";
import type { GameCard } from "./GameCard";
import { findOption, getBroodPicture, isHidden, type OptionKind } from "./options";
import { getTurnCount } from "./status";

export function toCharacterCard(card: GameCard): ARPGCharacterCard {
  const describe = (kind: OptionKind, id: string) => {
    // An id without an option gives an empty name that is not marked as hidden, so the card can
    // still be shown.
    const option = findOption(kind, id);
    return { name: option?.name ?? "", isHidden: option !== undefined && isHidden(option) };
  };
  return {
    _id: card._id,
    name: card.hero.name,
    level: card.level,
    turnCount: getTurnCount(card),
    brood: {
      ...describe("brood", card.hero.brood),
      profileImage: card.profileImage ?? getBroodPicture(card.hero.brood),
    },
    classCategory: describe("class", card.hero.job),
    concept: card.hero.concept,
    relationship: bonds[card.bond],
    updatedTypes: card.updatedTypes,
    redistributeStatsCount: card.redistributeStatsCount,
  };
}
