/*
 * Shows a close button and a button that selects or clears all rows, and keeps no selection of its
 * own.
 */
import X from "lucide-react-native/icons/x";
import { IconButton } from "@/components/common/design/IconButton";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { HeaderTextButton } from "./HeaderTextButton";

type Props = {
  title?: string;
  /**
   * Changes only the label.
   */
  allSelected: boolean;
  onPressClose: () => void;
  /**
   * Called for selecting and for clearing alike, so the caller has to tell from its own state
   * which one is due.
   */
  onPressToggleSelectAll: () => void;
};

/** The top bar of every list while its rows are picked. */
export const SelectionHeader = ({ title, allSelected, onPressClose, onPressToggleSelectAll }: Props) => (
  <NavigationHeader
    variant="modal"
    title={title}
    leftSlot={
      <IconButton
        icon={X}
        variant="plain"
        size="large"
        accessibilityLabel="편집 닫기"
        onPress={onPressClose}
      />
    }
    rightSlot={
      <HeaderTextButton label={allSelected ? "선택 해제" : "전체 선택"} onPress={onPressToggleSelectAll} />
    }
  />
);
