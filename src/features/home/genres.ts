import { useQuery } from "@tanstack/react-query";
import { useEffect, useEffectEvent, useState } from "react";
import { create } from "zustand";
import type { HomeQuery } from "@/features/content/api";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { useGateAction } from "@/features/session/useGateAction";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { throwWithoutData } from "@/services/query/errorOptions";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";
import type { GenreNavigation } from "./records";
import { useGuestQueryTarget } from "./targetPreference";
import { useHomeFilterStore } from "./useHomeFilterStore";

const RANKING_GENRES = ["랭킹", "신규 랭킹", "전체 랭킹"];
export const TASTE_FILTER_NAME = "취향저격";

export const isRankingGenre = (name: string) => RANKING_GENRES.includes(name);
export const isTasteGenre = (name: string) => name === TASTE_FILTER_NAME;

type SavedGenre = { genreNavigations: GenreNavigation[]; savedPageId?: string; currentGenreName?: string };

/** Prefers the saved page id, then the saved name, then the first genre. */
export const resolveCurrentGenreNavigation = ({
  genreNavigations,
  savedPageId,
  currentGenreName,
}: SavedGenre): GenreNavigation | undefined =>
  genreNavigations.find(({ pageId }) => pageId === savedPageId) ??
  genreNavigations.find(({ name }) => name === currentGenreName) ??
  genreNavigations[0];

type GenreNavigationState = {
  storyGenreNavigation?: string;
  setStoryGenreNavigation: (name: string) => void;
};

const useGenreNavigationStore = create<GenreNavigationState>()(
  typedPersist(
    (set) => ({ setStoryGenreNavigation: (storyGenreNavigation) => set({ storyGenreNavigation }) }),
    { name: STORAGE_KEY.HOME_GENRE_NAVIGATION },
  ),
);

type CharacterGenreNavigationState = {
  characterGenreNavigation?: string;
  setCharacterGenreNavigation: (name: string) => void;
};

const useCharacterGenreNavigationStore = create<CharacterGenreNavigationState>()(
  typedPersist(
    (set) => ({
      setCharacterGenreNavigation: (characterGenreNavigation) => set({ characterGenreNavigation }),
    }),
    { name: STORAGE_KEY.CHARACTER_HOME_GENRE_NAVIGATION },
  ),
);

/** The genre last selected in a home, saved by page id and name. */
function useSavedGenre(home: HomeQuery["home"]) {
  const isStory = home === "story";
  const storyName = useGenreNavigationStore((state) => state.storyGenreNavigation);
  const characterName = useCharacterGenreNavigationStore((state) => state.characterGenreNavigation);
  const pageId = useHomeFilterStore(({ selectedGenre }) => selectedGenre[home]);
  const saveName = (name: string) =>
    isStory
      ? useGenreNavigationStore.getState().setStoryGenreNavigation(name)
      : useCharacterGenreNavigationStore.getState().setCharacterGenreNavigation(name);
  return {
    name: isStory ? storyName : characterName,
    pageId,
    saveName,
    save(genre: GenreNavigation) {
      saveName(genre.name);
      useHomeFilterStore.getState().saveGenre(home, genre.pageId);
    },
  };
}

export const ADULT_GENRE = "성인";

const FILTER_EVENTS = {
  story: { name: "click_character_filter_btn", feature: "character" },
  character: { name: "click_single_character_filter_btn", feature: "single_character" },
};

const NO_GENRES: GenreNavigation[] = [];

/** A home's genres. The current one comes from the link, the saved selection, or is the first. */
export function useGetGenreNavigations({ genreName, home }: { genreName?: string; home: HomeQuery["home"] }) {
  const navigation = useRootNavigation();
  const target = useGuestQueryTarget();
  const { isGuest, runGate } = useGateAction();
  const saved = useSavedGenre(home);
  const { data, isLoading, isFetching } = useQuery({
    ...homeQueryKeys.getGenreNavigations({ home, target }),
    throwOnError: throwWithoutData,
  });
  const genreNavigations = data?.genreNavigations ?? NO_GENRES;
  // Guests' selections aren't saved.
  const [guestPageId, setGuestPageId] = useState<string>();

  const selectGenre = (genre: GenreNavigation) => {
    if (isGuest) setGuestPageId(genre.pageId);
    else saved.save(genre);
  };

  // Apply the link's genre once, then remove the param.
  const linkedGenre = genreNavigations.find(({ name }) => name === genreName);
  const applyLink = useEffectEvent((genre: GenreNavigation) => {
    selectGenre(genre);
    navigation.setParams("HomeScreen", { name: undefined });
  });
  useEffect(() => {
    if (linkedGenre) applyLink(linkedGenre);
  }, [linkedGenre]);

  function onPressGenre(genre: GenreNavigation, filterIndex: number) {
    if (isGuest && genre.name === ADULT_GENRE) return runGate();
    const { name, feature } = FILTER_EVENTS[home];
    Analytics.logEvent(name, {
      feature_name: feature,
      filter_index: filterIndex,
      filter_name: genre.name,
      service_detail: "home",
    });
    selectGenre(genre);
  }

  const currentGenreNavigation =
    linkedGenre ??
    resolveCurrentGenreNavigation({
      genreNavigations,
      savedPageId: isGuest ? guestPageId : saved.pageId,
      currentGenreName: isGuest ? undefined : saved.name,
    });
  const currentName = isGuest ? undefined : currentGenreNavigation?.name;
  const saveName = useEffectEvent(saved.saveName);
  useEffect(() => {
    if (currentName !== undefined) saveName(currentName);
  }, [currentName]);

  return { genreNavigations, currentGenreNavigation, onPressGenre, isLoading, isFetching };
}
