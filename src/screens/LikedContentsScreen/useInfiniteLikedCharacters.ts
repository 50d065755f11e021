import { useCharacterList } from "@/components/character/CharacterGridCardList";
import { homeInfiniteQueries } from "@/features/content/homeQueries";

export const useInfiniteLikedCharacters = () => useCharacterList(homeInfiniteQueries.getLikedCharacters({}));
