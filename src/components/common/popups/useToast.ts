import { ToastView } from "./ToastView";
import type { SnackbarToastOptions } from "./toast/SnackbarToastOptions";

const showToast = (options: SnackbarToastOptions) => void ToastView.show({ duration: 2000, ...options });

/** `const toast = useToast(); toast({ title: "저장했어요" })` */
export const useToast = () => showToast;
