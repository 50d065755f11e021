import { useRef } from "react";
import { Platform } from "react-native";
import { useToast } from "@/components/common/popups/useToast";
import { copyText } from "@/platform/clipboard";
import { shareText } from "@/platform/share";

type Options = { url?: string; title?: string };

/** Fetch the address before the press: browsers allow sharing only directly after it. */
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
      // A cancelled share needs no message.
    } finally {
      isOpen.current = false;
    }
  }
  return { share };
}

/** Android shows its own notice after copying. */
export function useCopyClipboard() {
  const toast = useToast();
  return async function copy(text: string, message = "클립보드에 복사되었습니다."): Promise<void> {
    const isCopied = await copyText(text).catch(() => false);
    if (isCopied && Platform.OS !== "android") toast({ title: message });
  };
}
