import { useCharacterList } from "@/components/character/CharacterGridCardList";
import { homeInfiniteQueries } from "@/features/content/homeQueries";

/** New characters by those whom the reader follows. */
export const useInfiniteFollowingCreatorCharacters = () =>
  useCharacterList(homeInfiniteQueries.getFollowingCreatorCharacters());
