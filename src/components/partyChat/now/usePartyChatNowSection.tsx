/*
 * Holds the chosen genres and feeds them to the paged list of open parties, so that a new choice
 * changes the query. The filter handler logs the press and opens a sheet that is given the state
 * setter itself, so a choice made there flows straight back into the list. Callers get the list's
 * own fields together with the choice, the first-load flag and the handler.
 */
import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { PartyChatNowSectionFilterBottomSheet } from "@/components/partyChat/filter/PartyChatNowSectionFilterBottomSheet";
import type { Genre } from "@/features/content/records";
import { partyChatQueryKeys } from "@/features/partyChat/partyChatQueryKeys";
import { Analytics } from "@/services/analytics/Analytics";
import { useGetPartyChats } from "./useGetPartyChats";

type Options = { initialSelectedGenres?: Genre[]; screenName: string; serviceDetail: string };

const NONE: Genre[] = [];

/** A list of open parties and the genres that it is narrowed to. */
export function usePartyChatNowSection({ initialSelectedGenres = NONE, screenName, serviceDetail }: Options) {
  // The initial genres count at the first render only; passing others later doesn't reset the
  // choice.
  const [selectedGenres, setSelectedGenres] = useState(initialSelectedGenres);
  const { data } = useQuery(partyChatQueryKeys.getGenre);
  const list = useGetPartyChats({ selectedGenres, screenName });
  const { show } = useCustomScreenTrueSheet();

  // After the first answer a new choice changes the list only.
  const [isInitialized, setInitialized] = useState(false);
  // React redraws at once when state is set during render. The flag in the condition prevents a
  // loop, and nothing sets it back to false.
  if (!isInitialized && !list.isLoading) setInitialized(true);

  function onPressFilter() {
    // While no genres have arrived, the sheet opens with an empty list instead of waiting for
    // them.
    const genres = data?.genres ?? NONE;
    Analytics.logEvent("click_partychat_now_filter", {
      feature_name: "party_chat",
      filter_key: "genre",
      filter_option: genres.map(({ name }) => name).join(","),
      filter_type: "now",
      filter_ui_type: "multiselect",
      is_for_funnel: false,
      service_detail: serviceDetail,
    });
    void show({
      Component: (
        <PartyChatNowSectionFilterBottomSheet
          selectedGenres={selectedGenres}
          genres={genres}
          handleUpdateSelectedGenres={setSelectedGenres}
          serviceDetail={serviceDetail}
        />
      ),
      trueSheetProps: { detents: ["auto", 1], accessibilityLabel: "장르 선택" },
    });
  }

  return { ...list, selectedGenres, isInitialized, onPressFilter };
}
