import { useRef } from "react";
import { Platform } from "react-native";
import { useToast } from "@/components/common/popups/useToast";
import { copyText } from "@/platform/clipboard";
import { shareText } from "@/platform/share/shareText";

type Options = { url?: string; title?: string };

/** Shares a text, one sheet at a time. Fetch its address before the press: browsers share right after it only. */
export function useNativeShare() {
  const isOpen = useRef(false);
  const toast = useToast();
  async function share(message: string, options?: Options) {
    if (isOpen.current) return;
    isOpen.current = true;
    try {
      const end = await shareText({ text: message, ...options });
      if (end === "copied") toast({ title: "링크가 복사되었어요" });
    } catch {
      // Nobody is told of a sheet that didn't open or was left.
    } finally {
      isOpen.current = false;
    }
  }
  return { share };
}

/** `copy(text, message)`: Android tells by itself that something was copied, elsewhere `message` does. */
export function useCopyClipboard() {
  const toast = useToast();
  return async function copy(text: string, message = "클립보드에 복사되었습니다."): Promise<void> {
    const isCopied = await copyText(text).catch(() => false);
    if (isCopied && Platform.OS !== "android") toast({ title: message });
  };
}
