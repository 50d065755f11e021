/*
 * Frames the lobby's row of stories with a heading, a sort selector and a button for the full
 * list. All data comes in through props; the section adds the choice of what the row shows and the
 * step to the full screen. Heading, selector and button stay in place during a fetch, so the sort
 * can still be changed then.
 */
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { HomeHorizontalSkeleton } from "@/components/home/HomeSkeletons";
import { SortSelector } from "@/components/home/SortSelector";
import type { usePartyChatCharacters } from "@/components/partyChat/usePartyChatCharacters";
import { useGetStoryImageSize } from "@/components/story/storyLayout";
import { useGateAction } from "@/features/session/useGateAction";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { PartyChatQueryListSectionList } from "./PartyChatQueryListSectionList";

/**
 * The props are picked from the hook's return type, so a change in the hook shows up here as a
 * type error.
 */
type Props = Pick<
  ReturnType<typeof usePartyChatCharacters>,
  "characters" | "currentSort" | "failure" | "isFetching" | "onPressSelectSort" | "retry"
> & { sectionTitle: string };

/**
 * Given to useGateAction as the default redirect target; it leads back to the lobby through the
 * tab navigator that holds it.
 */
const LOBBY = { screen: "BottomTabNavigator", params: { screen: "PartyChatLobbyScreen" } } as const;

/** The stories that parties play, the first dozen of them. */
export function PartyChatQueryListSection({
  sectionTitle,
  characters,
  currentSort,
  failure,
  isFetching,
  onPressSelectSort,
  retry,
}: Props) {
  const navigation = useRootNavigation();
  const size = useGetStoryImageSize({ horizontalScroll: true });
  const { gateAction } = useGateAction({ defaultRedirectUrl: LOBBY });

  // The callback runs only when the function made by gateAction calls it, so both the event and
  // the navigation depend on the gate.
  const openAll = gateAction(() => {
    // Checked before the event, so presses during a fetch are not counted as clicks either.
    if (isFetching) return;
    Analytics.logEvent("click_partychat_character_list", {
      feature_name: "party_chat",
      is_for_funnel: false,
      service_detail: "party_chat_home",
    });
    navigation.navigate("PartyChatVerticalQueryListScreen", {
      initialSelectedSortType: currentSort,
      title: sectionTitle,
    });
  });
  // Only the row is swapped. The skeleton is checked first, so it also hides an old failure during
  // a new fetch.
  function renderRow() {
    if (isFetching) return <HomeHorizontalSkeleton section={sectionTitle} {...size} />;
    // Only a failure of "all" hides the cards; with any other value the row shows the characters
    // it has.
    if (failure === "all") return <ListFailure onRetry={retry} />;
    return (
      <PartyChatQueryListSectionList
        sectionTitle={sectionTitle}
        characters={characters}
        currentSort={currentSort}
      />
    );
  }
  return (
    <VStack>
      <HStack alignItems="center" justifyContent="space-between" ph={20} mb={16}>
        <Typo size="lg" weight="semibold" role="heading">
          {sectionTitle}
        </Typo>
        <SortSelector label={currentSort.name} onPress={onPressSelectSort} />
      </HStack>
      {renderRow()}
      <VStack ph={20} mt={20}>
        <Button fullWidth size="default" variant="secondary" label="전체보기" onPress={openAll} />
      </VStack>
    </VStack>
  );
}
