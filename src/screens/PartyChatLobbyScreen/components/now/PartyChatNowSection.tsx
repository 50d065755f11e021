/*
 * Shows the open parties below a header and a genre filter. The data and the callbacks come in as
 * props, and the only things done here are to choose what fills the list area and to open the full
 * screen list with the current genres. The header and the filter stay mounted while the list area
 * changes, so the user can pick other genres even after a failure or an empty answer.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ListFailure } from "@/components/common/lists/ListFailure";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { PartyChatNowSectionFilter } from "@/components/partyChat/PartyChatNowSectionFilter";
import { NoPartyChats, type usePartyChatNowSection } from "@/components/partyChat/usePartyChatNowSection";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { PartyChatNowSectionHeader } from "./PartyChatNowSectionHeader";
import { PartyChatNowSectionList } from "./PartyChatNowSectionList";
import { PartyChatNowSectionListSkeleton } from "./PartyChatNowSectionListSkeleton";
import { PARTY_CHAT_NOW_SECTION_LIST_COMPONENT_HEIGHT as LIST_HEIGHT } from "./sizes";

type Props = Pick<
  ReturnType<typeof usePartyChatNowSection>,
  "isFetching" | "selectedGenres" | "partyChats" | "refetch" | "onPressFilter" | "failure" | "retry"
>;

const TITLE = "NOW";

/**
 * The fade lies over the lowest entries, so it must let touches through or they could not be
 * pressed.
 */
const styles = StyleSheet.create({
  fade: { position: "absolute", left: 0, right: 0, bottom: 0, height: 84, pointerEvents: "none" },
});

/** Parties that wait for people right now. */
export function PartyChatNowSection({
  isFetching,
  selectedGenres,
  partyChats,
  refetch,
  onPressFilter,
  failure,
  retry,
}: Props) {
  const navigation = useRootNavigation();
  // The gradient appends "00" to this colour for its clear end, which needs a six-digit hex value:
  // "#112233" becomes "#11223300".
  const { background } = useColors().colors;

  function openAll() {
    Analytics.logEvent("click_partychat_now_list", {
      feature_name: "party_chat",
      is_for_funnel: false,
      service_detail: "party_chat_home",
    });
    navigation.navigate("PartyChatNowVerticalListScreen", {
      initialSelectedGenres: selectedGenres,
      title: TITLE,
    });
  }
  function renderList() {
    // What comes anew starts from the top.
    if (isFetching) return <PartyChatNowSectionListSkeleton />;
    // The notice gets the list's full 380 points, so what follows on the page does not move when
    // the list is replaced.
    if (failure === "all")
      return (
        <VStack height={LIST_HEIGHT}>
          <ListFailure onRetry={retry} />
        </VStack>
      );
    // A length of 0 is the empty case and keeps the same height as well.
    return partyChats.length ? (
      <PartyChatNowSectionList partyChats={partyChats} />
    ) : (
      <NoPartyChats height={LIST_HEIGHT} />
    );
  }
  // With 3 parties all entries stand whole and there is no fade. From 4 on it covers the bottom 84
  // points, where the next entry peeks in.
  return (
    <View>
      <VStack pv={24} ph={20}>
        <PartyChatNowSectionHeader title={TITLE} onPressMore={openAll} />
        <VStack mb={8}>
          <PartyChatNowSectionFilter
            selectedGenres={selectedGenres}
            refetchPartyChats={refetch}
            onPressFilter={onPressFilter}
          />
        </VStack>
        {renderList()}
      </VStack>
      {partyChats.length > 3 && (
        <LinearGradient colors={[`${background}00`, background]} style={styles.fade} />
      )}
    </View>
  );
}
