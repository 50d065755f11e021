import { useCharacterList } from "@/components/character/useCharacterList";
import { homeInfiniteQueries } from "@/features/content/homeQueries";

export const useInfiniteLikedCharacters = () => useCharacterList(homeInfiniteQueries.getLikedCharacters({}));
