/*
 * Supplies the open parties behind a genre filter, together with the placeholder for an empty
 * result. The selected genres live in the main hook's state and feed the paged query, so a change
 * made in the filter sheet alters the query arguments and loads another list. The genres on offer
 * in the sheet come from a separate query. Whatever the paged list returns is passed on to the
 * caller along with the selection, a first-load flag and the filter press.
 */
import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import type { Genre } from "@/features/content/records";
import { partyChatInfinityQuery, partyChatQueryKeys } from "@/features/partyChat/queries";
import { Analytics } from "@/services/analytics/Analytics";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { withScreenKey } from "@/services/query/pagedQueries";
import { usePagedList } from "@/services/query/usePagedList";
import { PartyChatNowSectionFilterBottomSheet } from "./PartyChatNowSectionFilter";

/** Shown when no party is open. */
export const NoPartyChats = ({ height }: { height?: number }) => (
  <VStack height={height} flexGrow={1} alignItems="center" justifyContent="center" gap={8}>
    <Image uri={EMPTY_CASE_IMAGE_URL.DEFAULT} width={80} height={80} />
    <Typo weight="medium" fontColor="lineGray1">
      공개된 파티챗이 없어요
    </Typo>
  </VStack>
);

type GetPartyChatsOptions = { selectedGenres: Genre[]; screenName: string };

/** Public parties that can be joined. Not cached, since they change quickly. */
function useGetPartyChats({ selectedGenres, screenName }: GetPartyChatsOptions) {
  // Ids are joined in the order of selection, so genres with the ids a and b give "a,b"; an empty
  // selection gives undefined, not an empty string.
  const genreIds = selectedGenres.map(({ _id }) => _id).join(",") || undefined;
  const { items: partyChats, ...list } = usePagedList(
    {
      ...withScreenKey(partyChatInfinityQuery.getPartyChats({ genreIds }), screenName),
      gcTime: 0,
      staleTime: 0,
      refetchOnWindowFocus: false,
    },
    (page) => page.partyChats,
  );
  return { partyChats, ...list };
}

type PartyChatNowSectionOptions = {
  initialSelectedGenres?: Genre[];
  screenName: string;
  serviceDetail: string;
};

const NO_GENRES: Genre[] = [];

/** Open parties with a genre filter. */
export function usePartyChatNowSection({
  initialSelectedGenres = NO_GENRES,
  screenName,
  serviceDetail,
}: PartyChatNowSectionOptions) {
  // The initial genres count only on the first render; a later change of that option leaves the
  // selection as it is.
  const [selectedGenres, setSelectedGenres] = useState(initialSelectedGenres);
  const { data } = useQuery(partyChatQueryKeys.getGenre);
  const list = useGetPartyChats({ selectedGenres, screenName });
  const { show } = useCustomScreenTrueSheet();

  // True after the first load; a new filter reloads only the list.
  const [isInitialized, setInitialized] = useState(false);
  // Setting state during render makes React render again at once. The isInitialized check keeps
  // this from looping, and nothing sets the flag back to false.
  if (!isInitialized && !list.isLoading) setInitialized(true);

  function onPressFilter() {
    // Until the genre query has data, both the event and the sheet get an empty list.
    const genres = data?.genres ?? NO_GENRES;
    Analytics.logEvent("click_partychat_now_filter", {
      feature_name: "party_chat",
      filter_key: "genre",
      filter_option: genres.map(({ name }) => name).join(","),
      filter_type: "now",
      filter_ui_type: "multiselect",
      is_for_funnel: false,
      service_detail: serviceDetail,
    });
    // The element is built on the press, so the sheet starts from the selection of that moment and
    // hands the new one back through the state setter.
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
