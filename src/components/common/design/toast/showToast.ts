import { createRef } from "react";
import type { ToastHostHandle, ToastOptions } from "./records";

const host = createRef<ToastHostHandle>();

/** For the root, which gives it to `ToastHost`. */
export const getToastRef = () => host;

/** The usual one: `popups/useToast`. */
export const showToast = (options: ToastOptions) => host.current?.show(options);

/** Closes the newest toast. */
export const hideToast = () => host.current?.hide();

export const ToastStatic = { show: showToast, hide: hideToast };
