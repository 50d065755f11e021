/*
 * Puts a select-all button above the list and a delete button below it, both driven by one
 * `selection` object. The list in `children` is not connected to that object here, so the caller
 * has to give it the same selection.
 */
import type { ReactNode } from "react";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { HeaderTextButton } from "./HeaderTextButton";
import type { useSelection } from "./useSelection";

type Props = {
  /**
   * `selectedIds` enables the delete button, and `allSelected` decides whether the top button
   * offers to select or to clear.
   */
  selection: ReturnType<typeof useSelection>;
  isDeleting: boolean;
  /**
   * Gets no ids; the caller takes them from the selection it passed.
   */
  onPressDelete: () => void;
  /** The list to pick from. */
  children: ReactNode;
};

/** Around a list of rooms that are picked to be deleted together. */
export const DeleteRoomsLayout = ({ selection, isDeleting, onPressDelete, children }: Props) => (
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
