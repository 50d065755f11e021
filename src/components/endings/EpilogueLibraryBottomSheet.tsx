/*
 * Lays out an epilogue's cards as a grid in a bottom sheet, with a sticky header that switches
 * between choosing the primary card and ticking cards to delete. The sheet holds the mode and both
 * selections; CardItem reports taps into them, and FooterContent turns them into requests.
 * Outcomes return through the footer's callbacks, which the sheet forwards to its parent, adding
 * onChanged after a success.
 */
import { useRef, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { Handle, SheetModal, type SheetModalHandle } from "@/components/common/sheets/SheetModal";
import { SheetScrollView } from "@/components/common/sheets/SheetScrollView";
import type { EndingCardInfo } from "@/features/collectedEndings/records";
import { CardItem, GAP, type LibraryMode, MARGIN, NUM_COLUMNS } from "./LibraryCardItem";
import { FooterContent, type FooterContentProps } from "./LibraryFooter";

type HeaderProps = { mode: LibraryMode; onEnterDeleteMode: () => void; onExitDeleteMode: () => void };

function Header({ mode, onEnterDeleteMode, onExitDeleteMode }: HeaderProps) {
  const { colors } = useColors();
  const isDeleting = mode === "delete";
  return (
    <HStack
      justifyContent="space-between"
      alignItems="center"
      ph={16}
      pv={12}
      style={{ backgroundColor: colors.card }}
    >
      <Typo weight="semibold" accessibilityRole="header">
        엔딩 이미지 목록
      </Typo>
      <Pressable role="button" hitSlop={12} onPress={isDeleting ? onExitDeleteMode : onEnterDeleteMode}>
        <Typo size="sm" weight="medium" fontColor="lineGray1">
          {isDeleting ? "취소" : "선택 삭제"}
        </Typo>
      </Pressable>
    </HStack>
  );
}

/**
 * The omitted footer props are filled in by the sheet itself. onPrimaryChanged is declared anew
 * because the footer reports a card id while the parent receives an image URL.
 */
type Props = Omit<
  FooterContentProps,
  "mode" | "selectedId" | "selectedIds" | "onClose" | "onPrimaryChanged"
> & {
  endingCards: EndingCardInfo[];
  onDismiss: () => void;
  /** Called with the image of the new primary card. */
  onPrimaryChanged?: (endingImageUrl: string) => void;
  /** Called after any change, so that the epilogue can be refetched. */
  onChanged?: () => void;
};

const styles = StyleSheet.create({
  body: { flexShrink: 1 },
  list: { gap: GAP, paddingVertical: 20 },
  row: { gap: GAP, paddingHorizontal: MARGIN },
});

/** All cards of an epilogue. The user can choose the primary one and delete custom cards. */
export function EpilogueLibraryBottomSheet({
  endingCards,
  primaryCardId,
  onDismiss,
  onPrimaryChanged,
  onChanged,
  onSetRepresentativeAction,
  onDeleteModalAction,
  ...footer
}: Props) {
  const { colors } = useColors();
  const { height } = useWindowFrame();
  const { top } = useSafeAreaInsets();
  const sheet = useRef<SheetModalHandle>(null);
  const [mode, setMode] = useState<LibraryMode>("select");
  // Undefined until a card is tapped, and again when the chosen card is tapped twice. CardItem
  // then falls back to the primary card and marks it, while the footer receives undefined and
  // keeps its button disabled.
  const [selectedId, setSelectedId] = useState<string>();
  const [selectedIds, setSelectedIds] = useState<string[]>([]);

  const changeMode = (next: LibraryMode) => () => {
    setMode(next);
    // Ticks are dropped both on entering and on leaving delete mode, so a forgotten tick can't end
    // up in a later deletion. The choice in selectedId is kept.
    setSelectedIds([]);
  };
  // The updater works on the latest list, so quick taps don't overwrite one another, and no id is
  // held twice. With 1 and 2 ticked, tapping 1 leaves 2, while tapping 3 gives 1, 2, 3.
  const toggle = (id: string) =>
    setSelectedIds((ids) => (ids.includes(id) ? ids.filter((each) => each !== id) : [...ids, id]));

  // The height limit leaves the top inset free: a window of 844 with an inset of 47 allows 797.
  // extraData names the state that the rows show besides data, so that FlatList renders them again
  // when it changes.
  return (
    <SheetModal
      isVisible
      ref={sheet}
      backdropOpacity={0.3}
      accessibilityLabel="엔딩 이미지 목록"
      handleComponent={Handle}
      backgroundStyle={{ backgroundColor: colors.card }}
      maxDynamicContentSize={height - top}
      onDismiss={onDismiss}
    >
      <View style={styles.body}>
        <FlatList
          data={endingCards}
          extraData={[mode, selectedId, selectedIds]}
          keyExtractor={({ _id }) => _id}
          numColumns={NUM_COLUMNS}
          initialNumToRender={3}
          columnWrapperStyle={styles.row}
          contentContainerStyle={styles.list}
          ListHeaderComponent={
            <Header
              mode={mode}
              onEnterDeleteMode={changeMode("delete")}
              onExitDeleteMode={changeMode("select")}
            />
          }
          stickyHeaderIndices={[0]}
          renderScrollComponent={(props) => <SheetScrollView {...props} />}
          renderItem={({ item, index }) => (
            <CardItem
              card={item}
              number={index + 1}
              mode={mode}
              primaryCardId={primaryCardId}
              selectedId={selectedId}
              selectedIds={selectedIds}
              onSelectCard={(id) => setSelectedId(id === selectedId ? undefined : id)}
              onToggleDeleteSelect={toggle}
            />
          )}
        />
        <FooterContent
          {...footer}
          mode={mode}
          primaryCardId={primaryCardId}
          selectedId={selectedId}
          selectedIds={selectedIds}
          onSetRepresentativeAction={(outcome) => {
            onSetRepresentativeAction?.(outcome);
            // Runs before the footer calls onPrimaryChanged and onClose. A failure changes
            // nothing, so it is only reported above.
            if (outcome.resultStatus === "success") onChanged?.();
          }}
          onDeleteModalAction={(outcome) => {
            onDeleteModalAction?.(outcome);
            if (outcome.resultStatus === "success") onChanged?.();
          }}
          onPrimaryChanged={(cardId) => {
            // The footer knows just the id, so the image is looked up in the cards at hand.
            // Without a match or an image URL, onPrimaryChanged isn't called.
            const url = endingCards.find(({ _id }) => _id === cardId)?.endingImageUrl;
            if (url) onPrimaryChanged?.(url);
          }}
          onClose={() => sheet.current?.close()}
        />
      </View>
    </SheetModal>
  );
}
