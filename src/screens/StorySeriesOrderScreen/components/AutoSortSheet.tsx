/*
 * Offers the automatic sorts in a bottom sheet, one button for each key, and reports the pressed
 * key through onApply. It neither sorts nor closes itself: the parent decides through visible.
 */
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ScrollBottomSheet } from "@/components/common/sheets/ScrollBottomSheet";
import { type AutoSortKey, STORY_SERIES_AUTO_SORT_LABEL } from "./autoSortLabels";

type Props = { visible: boolean; onClose: () => void; onApply: (sort: AutoSortKey) => void };

/**
 * The buttons follow the order in which the labels are written. The cast is needed because
 * Object.keys returns string[].
 */
const KEYS = Object.keys(STORY_SERIES_AUTO_SORT_LABEL) as AutoSortKey[];

export const AutoSortSheet = ({ visible, onClose, onApply }: Props) => (
  <ScrollBottomSheet
    isVisible={visible}
    snapPoints={["30%"]}
    accessibilityLabel="자동 정렬"
    onDismiss={onClose}
  >
    <VStack ph={20} pv={12}>
      {KEYS.map((sort) => (
        <Pressable
          key={sort}
          role="button"
          pressedEffect
          justify="center"
          height={48}
          onPress={() => onApply(sort)}
        >
          <Typo weight="medium">{STORY_SERIES_AUTO_SORT_LABEL[sort]}</Typo>
        </Pressable>
      ))}
    </VStack>
  </ScrollBottomSheet>
);
