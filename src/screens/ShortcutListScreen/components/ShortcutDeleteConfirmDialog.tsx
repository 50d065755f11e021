/*
 * Asks for confirmation before a shortcut is deleted. A non-null target opens the dialog; the
 * caller closes it by setting the target back to null. A missing or empty name falls back to a
 * general warning.
 */
import { Dialog } from "@/components/common/design/dialog/Dialog";
import type { ShortcutCommand } from "@/features/shortcuts/records";

type Props = { target: ShortcutCommand | null; onClose: () => void; onConfirm: () => void };

export const ShortcutDeleteConfirmDialog = ({ target, onClose, onConfirm }: Props) => (
  <Dialog
    visible={target !== null}
    title="단축어를 삭제할까요?"
    description={
      target?.name
        ? `/${target.name} 단축어를 삭제하면 다시 되돌릴 수 없어요.`
        : "삭제한 단축어는 다시 되돌릴 수 없어요."
    }
    primaryButton={{ label: "삭제", onPress: onConfirm }}
    secondaryButton={{ label: "취소", onPress: onClose }}
    onClose={onClose}
  />
);
