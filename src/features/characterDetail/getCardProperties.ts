import type { Character } from "@/features/content/records";

/** What is known of a pressed card beside its character. */
export type CharacterCardPlace = {
  /** From 1, as the card shows it. */
  position: number;
  /** That with which the card was seen, if it was. */
  impId?: string;
  setType?: string;
  setName?: string;
  setTag?: string | string[];
  currentFilter?: string[];
  setRank?: number;
};

export const getCardProperties = (character: Character, place: CharacterCardPlace) => ({
  character_genre: character.genre?.name,
  character_id: character._id,
  character_name: character.name,
  character_target: character.target,
  current_filter: place.currentFilter?.join(", "),
  is_adult: false,
  is_owner: character.isMyContent,
  rank: place.position,
  set_name: place.setName,
  set_rank: place.setRank ?? 1,
  set_tag: place.setTag,
  set_type: place.setType,
  situation_images: character.imageCount,
  title: place.setName,
});
