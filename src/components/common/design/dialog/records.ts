/*
 * Describes in types what a dialog request holds, how it can end and what its host offers. Buttons
 * are given as labels and icons without handlers, because the choice comes back as a
 * `DialogResult`.
 */
import type { IconComponent } from "@/components/common/design/icon/IconComponent";
import type { DialogLayerProps } from "./DialogLayer";

export type DialogOptions = Omit<
  DialogLayerProps,
  "primaryButton" | "secondaryButton" | "footerChildren" | "onClose"
> & {
  /** Without a label there is no such button. */
  primaryLabel?: string;
  primaryLeftIcon?: IconComponent;
  primaryRightIcon?: IconComponent;
  secondaryLabel?: string;
  secondaryLeftIcon?: IconComponent;
  secondaryRightIcon?: IconComponent;
};

export type DialogResult = "primary" | "secondary" | "dismissed";

export type DialogHostHandle = {
  show: (options: DialogOptions) => Promise<DialogResult>;
  hide: () => void;
};
