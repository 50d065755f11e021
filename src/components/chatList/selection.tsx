import X from "lucide-react-native/icons/x";
import { type ReactNode, useState } from "react";
import { Button } from "@/components/common/design/Button";
import { IconButton } from "@/components/common/design/IconButton";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";

/** Selected ids in the order of selection. Ignores ids that have left the list. */
export function useSelection(ids: string[]) {
  const [selected, setSelected] = useState<string[]>([]);
  const listed = new Set(ids);
  const selectedIds = selected.filter((id) => listed.has(id));
  const allSelected = ids.length > 0 && selectedIds.length === ids.length;
  return {
    selectedIds,
    allSelected,
    toggle: (id: string) =>
      setSelected(
        selectedIds.includes(id)
          ? selectedIds.filter((selectedId) => selectedId !== id)
          : [...selectedIds, id],
      ),
    toggleAll: () => setSelected(allSelected ? [] : ids),
    clear: () => setSelected([]),
  };
}

type HeaderTextButtonProps = { label: string; onPress: () => void };

/** Text button of a header. */
export const HeaderTextButton = ({ label, onPress }: HeaderTextButtonProps) => (
  <HStack.Pressable role="button" hitSlop={12} onPress={onPress}>
    <Typo size="sm" weight="medium" leading="none">
      {label}
    </Typo>
  </HStack.Pressable>
);

type SelectionHeaderProps = {
  title?: string;
  allSelected: boolean;
  onPressClose: () => void;
  onPressToggleSelectAll: () => void;
};

/** Header shown while rows are selected. */
export const SelectionHeader = ({
  title,
  allSelected,
  onPressClose,
  onPressToggleSelectAll,
}: SelectionHeaderProps) => (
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

type FolderDetailEditBottomBarProps = {
  selectedCount: number;
  isDeleting?: boolean;
  onPressMove: () => void;
  onPressDelete: () => void;
};

/** Move and delete buttons for the selected chats. */
export const FolderDetailEditBottomBar = ({
  selectedCount,
  isDeleting = false,
  onPressMove,
  onPressDelete,
}: FolderDetailEditBottomBarProps) => {
  const isEmpty = selectedCount === 0;
  return (
    <HStack gap={8} ph={16} pv={8}>
      <Button
        label="이동"
        variant="secondary"
        flex={1}
        disabled={isEmpty || isDeleting}
        onPress={onPressMove}
      />
      <Button label="삭제" flex={1} disabled={isEmpty} loading={isDeleting} onPress={onPressDelete} />
    </HStack>
  );
};

type DeleteRoomsLayoutProps = {
  selection: ReturnType<typeof useSelection>;
  isDeleting: boolean;
  onPressDelete: () => void;
  children: ReactNode;
};

/** Layout of screens that delete several chats. */
export const DeleteRoomsLayout = ({
  selection,
  isDeleting,
  onPressDelete,
  children,
}: DeleteRoomsLayoutProps) => (
  <KeyboardScreenLayout
    StickyBottomComponent={
      <VStack ph={16} pv={8}>
        <Button
          fullWidth
          label="삭제하기"
          disabled={selection.selectedIds.length === 0}
          loading={isDeleting}
          onPress={onPressDelete}
        />
      </VStack>
    }
  >
    <TopNavigation
      back
      RightElement={
        <HeaderTextButton
          label={selection.allSelected ? "선택 해제" : "전체 선택"}
          onPress={selection.toggleAll}
        />
      }
    />
    {children}
  </KeyboardScreenLayout>
);
