/*
 * Shows a sheet in which the reader picks one ending of a story, optionally hides its text, and
 * confirms. The tab and sort order go into `useEndingChoices`, which answers with the list that
 * the grid draws and pages through. Pressing a card stores its id, which enables the footer's
 * button; `confirm` then turns the id back into an ending for `onSelect`.
 */
import { useRef, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { Handle } from "@/components/common/sheets/Handle";
import { SheetModal, type SheetModalHandle } from "@/components/common/sheets/SheetModal";
import { SheetScrollView } from "@/components/common/sheets/SheetScrollView";
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import type { EndingShareSelection } from "@/components/endingShare/EndingShareSelection";
import { EndingListHeader, EPILOGUE_SORTS } from "@/components/endings/EndingListHeader";
import { StartingSetTabs } from "@/components/endings/StartingSetTabs";
import { useEpiloguePrivateStore } from "@/features/collectedEndings/epilogues/useEpiloguePrivateStore";
import { CardItem } from "./CardItem";
import { FooterContent } from "./FooterContent";
import { useEndingChoices } from "./useEndingChoices";

/**
 * The card width is worked out from these same two values, so rows and cards stay in step. For a
 * frame 390 wide, (390 - 32 - 10) / 2 makes each card 174.
 */
const MARGIN = 16;
const GAP = 10;

const styles = StyleSheet.create({
  body: { flexShrink: 1 },
  header: { height: 50, paddingHorizontal: MARGIN, justifyContent: "center" },
  list: { gap: GAP, paddingBottom: 20 },
  row: { gap: GAP, paddingHorizontal: MARGIN },
});

type Props = {
  storyId: string;
  onSelect: (selection: EndingShareSelection) => void;
  onDismiss: () => void;
};

/** Offers the reader's endings of a story, to go with a comment. */
export function EndingShareBottomSheet({ storyId, onSelect, onDismiss }: Props) {
  const { colors } = useColors();
  const { width, height } = useWindowFrame();
  const { top } = useSafeAreaInsets();
  const sheet = useRef<SheetModalHandle>(null);
  const showChoices = useChoiceSheet(true);
  // A new order changes what is passed to the queries but leaves the selected id alone.
  const [sort, setSort] = useState(EPILOGUE_SORTS[0]);
  // Only the id is kept, so the ending handed over is the one in the list at the time of
  // confirming.
  const [selectedId, setSelectedId] = useState<string>();
  const { isPrivate, setIsPrivate } = useEpiloguePrivateStore();
  const { startingSets, tab, setTab, baseSetId, hasCustomEndingCards, list } = useEndingChoices(
    storyId,
    sort.value,
  );

  // Does nothing if the id has no match in the list. Otherwise the caller gets the selection
  // first, and the sheet is told to close afterwards.
  function confirm() {
    const epilogue = list.epilogues.find(({ _id }) => _id === selectedId);
    if (!epilogue) return;
    // The spread leaves `baseSetId` out entirely when it is undefined, as it is on the custom tab.
    onSelect({ epilogue, isPrivate, ...(baseSetId && { baseSetId }) });
    sheet.current?.close();
  }
  // Built here, as it needs the tab, the total and the sort order. Its background hides the cards
  // that pass under it while it sticks.
  const header = (
    <View style={{ backgroundColor: colors.card }}>
      <StartingSetTabs
        paddingTop={20}
        startingSets={startingSets}
        currentTab={tab}
        hasCustomEndingCards={hasCustomEndingCards}
        setCurrentTab={(next) => {
          setTab(next);
          // Without this, a card from the previous tab would still count as selected and keep the
          // button enabled though it is no longer on show.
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
  // Selection lives outside `data`, so `extraData` is what tells the list to redraw. Further pages
  // are asked for half a screen before the end, and only while there are more. Both failure views
  // share `list.retry`, one standing in for an empty list and the other following the loaded
  // cards.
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
