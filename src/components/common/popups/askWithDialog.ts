import { Dialog } from "./Dialog";
import type { AppDialogProps } from "./dialog/AppDialogProps";

/** Resolves once the dialog is gone: true when its main button was pressed and what it does has worked. */
export async function askWithDialog({ onPressPrimaryAction, ...dialog }: AppDialogProps): Promise<boolean> {
  let isDone = false;
  await Dialog.show({
    ...dialog,
    async onPressPrimaryAction(isChecked) {
      await onPressPrimaryAction?.(isChecked);
      isDone = true;
    },
  });
  return isDone;
}
