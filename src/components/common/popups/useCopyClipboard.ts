import { Platform } from "react-native";
import { copyText } from "@/platform/clipboard";
import { useToast } from "./useToast";

/** `copy(text, message)`: Android tells by itself that something was copied, elsewhere `message` does. */
export function useCopyClipboard() {
  const toast = useToast();
  return async function copy(text: string, message = "클립보드에 복사되었습니다."): Promise<void> {
    const isCopied = await copyText(text).catch(() => false);
    if (isCopied && Platform.OS !== "android") toast({ title: message });
  };
}
