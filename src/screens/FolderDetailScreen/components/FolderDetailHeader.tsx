/*
 * Header of a folder that shows one of two bars: a selection bar while editing, otherwise the
 * folder name with a back button and a menu button. It holds no state; the caller owns the mode
 * and handles the presses.
 */
import Ellipsis from "lucide-react-native/icons/ellipsis";
import { SelectionHeader } from "@/components/chatList/selection";
import { IconButton } from "@/components/common/design/IconButton";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";

type Props = {
  allLoadedSelected: boolean;
  displayName: string;
  isEditing: boolean;
  onPressBack: () => void;
  onPressCloseEdit: () => void;
  onPressMeatball: () => void;
  onPressToggleSelectAll: () => void;
};

/**
 * The two bars share no handlers, so flipping `isEditing` also changes which callbacks can fire.
 */
export const FolderDetailHeader = ({
  allLoadedSelected,
  displayName,
  isEditing,
  onPressBack,
  onPressCloseEdit,
  onPressMeatball,
  onPressToggleSelectAll,
}: Props) =>
  isEditing ? (
    <SelectionHeader
      allSelected={allLoadedSelected}
      onPressClose={onPressCloseEdit}
      onPressToggleSelectAll={onPressToggleSelectAll}
    />
  ) : (
    <NavigationHeader
      variant="back"
      title={displayName}
      onBackPress={onPressBack}
      rightSlot={
        <IconButton
          icon={Ellipsis}
          variant="plain"
          size="large"
          accessibilityLabel="더보기"
          onPress={onPressMeatball}
        />
      }
    />
  );
