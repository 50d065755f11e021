import type { ReactNode } from "react";

export type HeaderProps = {
  title?: ReactNode;
  /** Stands right after a text title of the back header. */
  titleIcon?: ReactNode;
  onBackPress?: () => void;
  leftSlot?: ReactNode;
  rightSlot?: ReactNode;
};
