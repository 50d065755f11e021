/*
 * Lists the liked characters as a grid of cards, joining the list query, the press handlers and
 * the placeholder, and logs one view event on mounting.
 */
import { useEffect } from "react";
import { CharacterGridCardList } from "@/components/character/CharacterGridCardList";
import { usePressCharacterInfo } from "@/features/characterDetail/usePressCharacterInfo";
import { Analytics } from "@/services/analytics/Analytics";
import { getLikedTitle } from "../getLikedTitle";
import { useInfiniteLikedCharacters } from "../useInfiniteLikedCharacters";
import { EmptyLikedSection } from "./EmptyLikedSection";

export function LikedCharacters() {
  // The whole query result is spread into the list, so props written after it win. Top padding is
  // added only when there are cards, leaving the placeholder where it is.
  const list = useInfiniteLikedCharacters();
  const { onPressCard, onPressCreator } = usePressCharacterInfo();
  useEffect(() => {
    Analytics.logEvent("view_single_character_liked_page", {
      feature_name: "character",
      service_detail: "my_page",
    });
  }, []);
  return (
    <CharacterGridCardList
      {...list}
      title={getLikedTitle()}
      setType="liked"
      contentContainerStyle={list.characters.length > 0 && { paddingTop: 24 }}
      ListEmptyComponent={<EmptyLikedSection />}
      onPressCard={onPressCard}
      onPressCreator={onPressCreator}
    />
  );
}
