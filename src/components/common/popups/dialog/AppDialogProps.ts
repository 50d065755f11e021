import type { ReactNode } from "react";

export type AppDialogProps = {
  title?: string;
  description?: string;
  /** Needed: without a button there would be no way out on a phone that has no back button. */
  primaryActionLabel: string;
  /** The dialog spins until the action has ended, then closes; it stays when the action fails. */
  onPressPrimaryAction?: (isDontShowAgainChecked: boolean) => unknown;
  secondaryActionLabel?: string;
  /** Runs when the dialog is gone. */
  onPressSecondaryAction?: () => unknown;
  HeaderComponent?: ReactNode;
  CenterComponent?: ReactNode;
  showDontShowAgain?: boolean;
  dismissOnAndroidBackButton?: boolean;
};
