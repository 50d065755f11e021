import { createRef } from "react";
import type { DialogHostHandle, DialogOptions, DialogResult } from "./records";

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
