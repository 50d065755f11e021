/*
 * Lets code outside the component tree open the app's dialog. `getDialogRef` hands the module's
 * ref to `DialogHost`, which fills it with the handle that `showDialog` and `hideDialog` call.
 */
import { createRef } from "react";
import type { IconComponent } from "@/components/common/design/ThemedIcon";
import type { DialogLayerProps } from "./Dialog";

export type DialogOptions = Omit<
  DialogLayerProps,
  "primaryButton" | "secondaryButton" | "footerChildren" | "onClose"
> & {
  /** The button is shown only with a label. */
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

/**
 * Null while no host is mounted; `showDialog` then resolves to "dismissed" instead of waiting, and
 * `hideDialog` does nothing.
 */
const host = createRef<DialogHostHandle>();

export const getDialogRef = () => host;

/** Replaces an open dialog. Most screens use `popups/Dialog`, which queues them. */
export const showDialog = async (options: DialogOptions): Promise<DialogResult> =>
  host.current?.show(options) ?? "dismissed";

export const hideDialog = () => host.current?.hide();

export const DialogStatic = { show: showDialog, hide: hideDialog };
