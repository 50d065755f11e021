/*
 * Opens and hides toasts from any code through one shared ref; without a mounted host the calls do
 * nothing.
 */
import { createRef } from "react";
import type { ToastHostHandle, ToastOptions } from "./records";

const host = createRef<ToastHostHandle>();

export const getToastRef = () => host;

/** Most screens use `popups/useToast`. */
export const showToast = (options: ToastOptions) => host.current?.show(options);

export const hideToast = () => host.current?.hide();

export const ToastStatic = { show: showToast, hide: hideToast };
