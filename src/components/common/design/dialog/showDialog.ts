import { createRef } from "react";
import type { IconComponent } from "@/components/common/design/icon/IconComponent";
import type { DialogLayerProps } from "./Dialog";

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

const host = createRef<DialogHostHandle>();

/** For the root, which gives it to `DialogHost`. */
export const getDialogRef = () => host;

/**
 * `if ((await showDialog({ title, primaryLabel, secondaryLabel })) === "primary") …`
 * It takes the place of the one before. Most screens ask with `popups/Dialog`, where several wait for each other.
 */
export const showDialog = async (options: DialogOptions): Promise<DialogResult> =>
  host.current?.show(options) ?? "dismissed";

export const hideDialog = () => host.current?.hide();

export const DialogStatic = { show: showDialog, hide: hideDialog };
