/*
 * Lets the user pick one of their endings of a story from a two-column grid and hands it to the
 * caller together with the privacy flag. `useEndingChoices` turns the current tab and sort order
 * into a single list shape, so the grid needn't know whether a starting set or the custom cards
 * feed it. Of the selected card the sheet keeps the id alone; `confirm` finds the matching ending
 * in the list on show, passes it to `onSelect` and then closes the sheet. The privacy flag comes
 * from a shared store, so it isn't lost with the sheet's own state.
 */
import { useQuery } from "@tanstack/react-query";
import { useRef, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { RadioButton } from "@/components/common/forms/RadioButton";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { Handle, SheetModal, type SheetModalHandle } from "@/components/common/sheets/SheetModal";
import { SheetScrollView } from "@/components/common/sheets/SheetScrollView";
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import { EndingCardFrontFace } from "@/components/endingCard/EndingCardFrontFace";
import { EndingListHeader, EPILOGUE_SORTS } from "@/components/endings/EndingListHeader";
import { type EndingTab, StartingSetTabs } from "@/components/endings/StartingSetTabs";
import {
  useGetCollectedCustomEndingCards,
  useGetShareBaseInfo,
  useGetShareEpilogues,
} from "@/features/collectedEndings/queries";
import type { Epilogue, EpilogueOrder } from "@/features/collectedEndings/records";
import { chatQueryKeys } from "@/features/storyChat/queries";
import { PrivateToggle, useEpiloguePrivateStore } from "./PrivateToggle";

const cardItemStyles = StyleSheet.create({
  // White border, since the button can cover the rank.
  radio: {
    position: "absolute",
    top: 12,
    right: 12,
    borderRadius: 10,
    backgroundColor: "#fff",
    boxShadow: "0px 0px 0px 3px #fff",
    pointerEvents: "none",
  },
});

type CardItemProps = {
  epilogue: Epilogue;
  itemWidth: number;
  isSelected: boolean;
  onPressCard: (id: string) => void;
};

/**
 * The whole card is the control and carries the radio role and checked state. The corner mark only
 * repeats that state for the eye: it is hidden from screen readers, and its wrapper takes no
 * touches, so a tap on it reaches the card.
 */
function CardItem({ epilogue, itemWidth, isSelected, onPressCard }: CardItemProps) {
  const { _id, title, endingCardCount, primaryEndingCard: card } = epilogue;
  const press = () => onPressCard(_id);
  return (
    <Pressable role="radio" aria-checked={isSelected} accessibilityLabel={title} onPress={press}>
      <EndingCardFrontFace
        width={itemWidth}
        imageUrl={card.endingImageUrl ?? ""}
        endingCardCount={{ value: endingCardCount, bottom: 10, right: 8 }}
        rarity={{ imageUrl: card.rarityImageUrl, width: 70 }}
        rank={{ imageUrl: card.clearRankingImageUrl, width: 37 }}
      />
      {isSelected && (
        <View aria-hidden style={cardItemStyles.radio}>
          <RadioButton
            selected
            onPress={press}
            borderColor={{ selected: "brandStroke" }}
            dotColor="brandStroke"
          />
        </View>
      )}
    </Pressable>
  );
}

/** The ending that is attached to a comment. */
export type EndingShareSelection = {
  epilogue: Epilogue;
  /**
   * The value at the moment of confirming; later changes in the store don't reach this copy.
   */
  isPrivate: boolean;
  /** The tab it was selected in. Missing for custom cards. */
  baseSetId?: string;
};

/**
 * Five minutes, during which a cached chat is used without fetching it again.
 */
const STALE_MS = 300_000;

/** The user's endings of a story, by tab. */
function useEndingChoices(storyId: string, orderBy: EpilogueOrder) {
  // Stays undefined until the user picks a tab, so the default can follow the starting sets as
  // they load without an effect to set it.
  const [chosenTab, setTab] = useState<EndingTab>();
  const { data: chat } = useQuery({ ...chatQueryKeys.getChatByStoryId(storyId), staleTime: STALE_MS });
  // An empty id means that the chat hasn't loaded or has no snapshot; it switches the custom card
  // query off below.
  const snapshotId = chat?.story.snapshotId ?? "";
  const { startingSets } = useGetShareBaseInfo({ storyId });
  // With no choice and no starting sets this is undefined. `baseSetId` is then empty, and the set
  // query stays off.
  const tab = chosenTab ?? startingSets[0];
  const isCustom = tab === "customEndingCard";
  const baseSetId = tab && !isCustom ? tab.baseSetId : "";

  // Both queries are called on every render, as hooks must be, and `enabled` decides which may
  // fetch. On the custom tab `baseSetId` is empty, so this one rests.
  const setEpilogues = useGetShareEpilogues({ storyId, baseSetId, orderBy, enabled: baseSetId !== "" });
  // Runs whichever tab is open, because its total count decides whether the custom tab is offered
  // at all. Tying it to `isCustom` would keep that tab from ever appearing.
  const { customEndingCards, ...custom } = useGetCollectedCustomEndingCards({
    snapshotId,
    orderBy,
    exceptError: true,
    enabled: snapshotId !== "",
  });
  // The custom result is renamed to `epilogues` to match the set result. The empty `baseSetId`
  // becomes undefined here, so callers can treat it as absent.
  return {
    startingSets,
    tab,
    setTab,
    baseSetId: baseSetId || undefined,
    hasCustomEndingCards: snapshotId !== "" && (custom.totalCount ?? 0) > 0,
    list: isCustom ? { ...custom, epilogues: customEndingCards } : setEpilogues,
  };
}

type FooterContentProps = {
  isPrivate: boolean;
  onTogglePrivate: () => void;
  disabled: boolean;
  onPressSelect: () => void;
};

/**
 * `toggle` gathers the two remaining props, which are exactly those of `PrivateToggle`. The bottom
 * padding is the larger of 16 and the safe area: an inset of 34 gives 34, an inset of 0 gives 16.
 */
function FooterContent({ disabled, onPressSelect, ...toggle }: FooterContentProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <VStack gap={16} ph={16} pt={16} style={{ paddingBottom: Math.max(16, bottom) }}>
      <PrivateToggle {...toggle} />
      <Button size="large" width="100%" label="선택" disabled={disabled} onPress={onPressSelect} />
    </VStack>
  );
}

/**
 * Used by the styles and by the card width alike, so that two cards, the gap and both margins fill
 * a row. A frame 375 wide gives (375 - 32 - 10) / 2 = 166.5, floored to 166 so that the pair can't
 * overflow.
 */
const MARGIN = 16;
const GAP = 10;

const styles = StyleSheet.create({
  body: { flexShrink: 1 },
  header: { height: 50, paddingHorizontal: MARGIN, justifyContent: "center" },
  list: { gap: GAP, paddingBottom: 20 },
  row: { gap: GAP, paddingHorizontal: MARGIN },
});

type EndingShareBottomSheetProps = {
  storyId: string;
  onSelect: (selection: EndingShareSelection) => void;
  onDismiss: () => void;
};

/** Selects an ending to attach to a comment. */
export function EndingShareBottomSheet({ storyId, onSelect, onDismiss }: EndingShareBottomSheetProps) {
  const { colors } = useColors();
  const { width, height } = useWindowFrame();
  const { top } = useSafeAreaInsets();
  const sheet = useRef<SheetModalHandle>(null);
  const showChoices = useChoiceSheet(true);
  // Holds the whole choice: `name` labels the sort button and `value` goes to the queries.
  const [sort, setSort] = useState(EPILOGUE_SORTS[0]);
  // At most one card is selected. Pressing the selected card again sets this back to undefined,
  // which disables the button.
  const [selectedId, setSelectedId] = useState<string>();
  const { isPrivate, setIsPrivate } = useEpiloguePrivateStore();
  const { startingSets, tab, setTab, baseSetId, hasCustomEndingCards, list } = useEndingChoices(
    storyId,
    sort.value,
  );

  // Searches the endings of the current list, so an id that isn't among them reports nothing and
  // leaves the sheet open.
  function confirm() {
    const epilogue = list.epilogues.find(({ _id }) => _id === selectedId);
    if (!epilogue) return;
    // Spreading an undefined `baseSetId` adds no key, so custom cards yield a selection without
    // it. The tab can be trusted to match the card, since changing tabs clears the selection.
    onSelect({ epilogue, isPrivate, ...(baseSetId && { baseSetId }) });
    sheet.current?.close();
  }
  // Sticks to the top of the list, and needs its own background because the cards scroll beneath
  // it.
  const header = (
    <View style={{ backgroundColor: colors.card }}>
      <StartingSetTabs
        paddingTop={20}
        startingSets={startingSets}
        currentTab={tab}
        hasCustomEndingCards={hasCustomEndingCards}
        setCurrentTab={(next) => {
          setTab(next);
          // The id belongs to the list being left. Kept, it would leave the button enabled for a
          // card that the new tab doesn't show.
          setSelectedId(undefined);
        }}
      />
      <View style={styles.header}>
        <EndingListHeader
          title="엔딩 카드"
          totalCount={list.totalCount}
          sortLabel={sort.name}
          onPressSortOrder={() => showChoices({ choices: EPILOGUE_SORTS, current: sort, onChoose: setSort })}
        />
      </View>
    </View>
  );
  // `extraData` makes the list redraw its cards when the selection changes, as `data` stays the
  // same then. The height limit keeps a tall sheet below the top inset. A failure of the whole
  // list takes the place of the cards, while a failed next page shows under those already loaded.
  return (
    <SheetModal
      isVisible
      ref={sheet}
      backdropOpacity={0.3}
      accessibilityLabel="엔딩 카드 고르기"
      handleComponent={Handle}
      backgroundStyle={{ backgroundColor: colors.card }}
      maxDynamicContentSize={height - top}
      onDismiss={onDismiss}
    >
      <View style={styles.body}>
        <FlatList
          data={list.epilogues}
          extraData={selectedId}
          keyExtractor={({ _id }) => _id}
          numColumns={2}
          columnWrapperStyle={styles.row}
          contentContainerStyle={styles.list}
          ListHeaderComponent={header}
          stickyHeaderIndices={[0]}
          ListEmptyComponent={list.failure === "all" ? <ListFailure onRetry={list.retry} /> : null}
          ListFooterComponent={list.failure === "next" ? <NextPageFailure onRetry={list.retry} /> : null}
          renderScrollComponent={(props) => <SheetScrollView {...props} />}
          renderItem={({ item }) => (
            <CardItem
              epilogue={item}
              itemWidth={Math.floor((width - 2 * MARGIN - GAP) / 2)}
              isSelected={item._id === selectedId}
              onPressCard={(id) => setSelectedId(id === selectedId ? undefined : id)}
            />
          )}
          onEndReached={() => list.hasNextPage && list.fetchNextPage()}
          onEndReachedThreshold={0.5}
        />
        <FooterContent
          isPrivate={isPrivate}
          onTogglePrivate={() => setIsPrivate(!isPrivate)}
          disabled={selectedId === undefined}
          onPressSelect={confirm}
        />
      </View>
    </SheetModal>
  );
}
