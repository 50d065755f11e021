import { useCharacterList } from "@/components/character/useCharacterList";
import { homeInfiniteQueries } from "@/features/content/homeInfiniteQueries";

export const useInfiniteLikedCharacters = () => useCharacterList(homeInfiniteQueries.getLikedCharacters({}));
