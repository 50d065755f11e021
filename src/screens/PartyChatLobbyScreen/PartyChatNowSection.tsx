/*
 * Shows the section of open parties on the lobby: a header that leads to the full list, a genre
 * filter and the moving list. The shared hook usePartyChatNowSection supplies the parties, the
 * chosen genres and the state of loading. The wrapper calls it and shows a skeleton until it is
 * initialized; from then on the section itself picks between skeleton, failure, list and empty
 * notice, while header and filter stay in place.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import Radio from "lucide-react-native/icons/radio";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { HOME_SECTION_HEADER_HEIGHT } from "@/components/common/layouts/measures";
import { ListFailure } from "@/components/common/lists/ListFailure";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { PartyChatNowSectionFilter } from "@/components/partyChat/PartyChatNowSectionFilter";
import { NoPartyChats, usePartyChatNowSection } from "@/components/partyChat/usePartyChatNowSection";
import { Bone } from "@/components/story/CardSkeletons";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import {
  PARTY_CHAT_NOW_SECTION_LIST_COMPONENT_HEIGHT as LIST_HEIGHT,
  PARTY_CHAT_NOW_SECTION_HEIGHT,
  PartyChatNowSectionList,
  PartyChatNowSectionListSkeleton,
} from "./PartyChatNowSectionList";

type PartyChatNowSectionHeaderProps = { title: string; onPressMore: () => void };

/**
 * The fixed height matches that of the skeleton's first row, so the content below doesn't jump
 * when the skeleton gives way.
 */
const PartyChatNowSectionHeader = ({ title, onPressMore }: PartyChatNowSectionHeaderProps) => (
  <HStack alignItems="center" justifyContent="space-between" height={HOME_SECTION_HEADER_HEIGHT} mb={16}>
    <HStack alignItems="center" gap={8}>
      <ThemedIcon color="brand" width={24}>
        <Radio />
      </ThemedIcon>
      <Typo size="lg" weight="semibold" role="heading">
        {title}
      </Typo>
    </HStack>
    <ThemedIcon.Pressable
      color="lineGray2"
      width={24}
      hitSlop={10}
      accessibilityRole="button"
      accessibilityLabel="열린 파티챗 모두 보기"
      onPress={onPressMore}
    >
      <ChevronRight />
    </ThemedIcon.Pressable>
  </HStack>
);

/**
 * Derived from the hook's return type, so a change of the hook shows up here as a type error and
 * the wrapper can spread its result.
 */
type PartyChatNowSectionProps = Pick<
  ReturnType<typeof usePartyChatNowSection>,
  "isFetching" | "selectedGenres" | "partyChats" | "refetch" | "onPressFilter" | "failure" | "retry"
>;

/**
 * Serves as the heading here and as the title passed to the full list.
 */
const TITLE = "NOW";

/**
 * The fade lies over the lower part of the list. Without pointerEvents set to none, it would
 * swallow presses on the items beneath it.
 */
const styles = StyleSheet.create({
  fade: { position: "absolute", left: 0, right: 0, bottom: 0, height: 84, pointerEvents: "none" },
});

/** Open parties that can be joined. */
function PartyChatNowSection({
  isFetching,
  selectedGenres,
  partyChats,
  refetch,
  onPressFilter,
  failure,
  retry,
}: PartyChatNowSectionProps) {
  const navigation = useRootNavigation();
  // The gradient appends 00 to this colour as its alpha, so that it fades from the same hue:
  // #ffffff becomes #ffffff00. This needs a theme colour of six hex digits; a name or rgb() would
  // not form a valid colour.
  const { background } = useColors().colors;

  // The chosen genres go along, so the full list can start with the same filter as this section.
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
    // A refresh shows the skeleton and then starts at the top.
    if (isFetching) return <PartyChatNowSectionListSkeleton />;
    // Just the value "all" replaces the list; with another failure, the parties at hand are still
    // shown. The fixed height is that of the list, which keeps the section from shrinking.
    if (failure === "all")
      return (
        <VStack height={LIST_HEIGHT}>
          <ListFailure onRetry={retry} />
        </VStack>
      );
    // An empty result gets the list's height as well, so switching the filter between genres with
    // and without parties doesn't move the sections below.
    return partyChats.length ? (
      <PartyChatNowSectionList partyChats={partyChats} />
    ) : (
      <NoPartyChats height={LIST_HEIGHT} />
    );
  }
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

/**
 * Mirrors the spacing of the real section. Of the total height of 514, the padding takes 48, the
 * header's margin 16, the filter row with its margin 42 and the list 380, which leaves 28 for the
 * header row. A change to one of these calls for a new total.
 */
const PartyChatNowSectionSkeleton = () => (
  <VStack aria-hidden height={PARTY_CHAT_NOW_SECTION_HEIGHT} pv={24} ph={20}>
    <HStack height={HOME_SECTION_HEADER_HEIGHT} mb={16} gap={8} alignItems="center">
      <Bone width={24} height={24} radius={5} />
      <Bone width={100} height={20} radius={4} />
    </HStack>
    <HStack gap={6} mb={8}>
      <Bone width={34} height={34} radius={17} />
      <Bone width={102} height={34} radius={17} />
    </HStack>
    <PartyChatNowSectionListSkeleton />
  </VStack>
);

/**
 * The hook lives here, above both branches, so its state survives the switch from skeleton to
 * section.
 */
export function PartyChatNowSectionWrapper() {
  const section = usePartyChatNowSection({
    screenName: "PartyChatLobbyScreen",
    serviceDetail: "party_chat_home",
  });
  return section.isInitialized ? <PartyChatNowSection {...section} /> : <PartyChatNowSectionSkeleton />;
}
