/*
 * Loads the genre chips of one home, settles which is current and keeps that choice. Signed-in
 * choices go through useSavedGenre into persisted stores, while a guest's page id lives in
 * component state. A link's genre takes precedence until an effect has stored it as a choice and
 * cleared the route param.
 */
import { useQuery } from "@tanstack/react-query";
import { useEffect, useEffectEvent, useState } from "react";
import type { HomeQuery } from "@/features/content/api";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { useGateAction } from "@/features/session/useGateAction";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { throwWithoutData } from "@/services/query/throwWithoutData";
import type { GenreNavigation } from "./records";
import { resolveCurrentGenreNavigation } from "./resolveCurrentGenreNavigation";
import { useGuestQueryTarget } from "./useGuestQueryTarget";
import { useSavedGenre } from "./useSavedGenre";

export const ADULT_GENRE = "성인";

const EVENTS = {
  story: { name: "click_character_filter_btn", feature: "character" },
  character: { name: "click_single_character_filter_btn", feature: "single_character" },
};

/**
 * One shared array, so that its identity doesn't change between renders without data.
 */
const NONE: GenreNavigation[] = [];

/** The genre chips of a home, and which of them is current: that of a link, else the saved one, else the first. */
export function useGetGenreNavigations({ genreName, home }: { genreName?: string; home: HomeQuery["home"] }) {
  const navigation = useRootNavigation();
  const target = useGuestQueryTarget();
  const { isGuest, runGate } = useGateAction();
  const saved = useSavedGenre(home);
  const { data, isLoading, isFetching } = useQuery({
    ...homeQueryKeys.getGenreNavigations({ home, target }),
    throwOnError: throwWithoutData,
  });
  const genreNavigations = data?.genreNavigations ?? NONE;
  // A guest's choice lasts as long as the home is shown.
  const [guestsChoice, setGuestsChoice] = useState<string>();

  const choose = (genre: GenreNavigation) => {
    if (isGuest) setGuestsChoice(genre.pageId);
    else saved.save(genre);
  };

  // A link picks its chip once, then lets go of it.
  const linked = genreNavigations.find(({ name }) => name === genreName);
  // Reads the latest choose and navigation without making them dependencies, so the effect below
  // runs when linked changes and not on every render.
  const followLink = useEffectEvent((genre: GenreNavigation) => {
    choose(genre);
    navigation.setParams("HomeScreen", { name: undefined });
  });
  // Until the chips have loaded, linked is undefined and the route param stays, so a link that
  // arrives early isn't lost.
  useEffect(() => {
    if (linked) followLink(linked);
  }, [linked]);

  function onPressGenre(genre: GenreNavigation, filterIndex: number) {
    // Returns before logging and choosing, so a gated press leaves the current chip as it was.
    if (isGuest && genre.name === ADULT_GENRE) return runGate();
    const { name, feature } = EVENTS[home];
    Analytics.logEvent(name, {
      feature_name: feature,
      filter_index: filterIndex,
      filter_name: genre.name,
      service_detail: "home",
    });
    choose(genre);
  }

  // linked comes first so that its chip is current already in the render before the effect stores
  // it. A guest has no saved name here: without a choice of their own they get the first chip.
  const currentGenreNavigation =
    linked ??
    resolveCurrentGenreNavigation({
      genreNavigations,
      savedPageId: isGuest ? guestsChoice : saved.pageId,
      currentGenreName: isGuest ? undefined : saved.name,
    });
  // The name is saved even when the chip was only a fallback. For a guest it is undefined, and
  // nothing is written.
  const currentName = isGuest ? undefined : currentGenreNavigation?.name;
  const saveName = useEffectEvent(saved.saveName);
  useEffect(() => {
    if (currentName !== undefined) saveName(currentName);
  }, [currentName]);

  return { genreNavigations, currentGenreNavigation, onPressGenre, isLoading, isFetching };
}
