import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { ChatMessagePartialCopyBottomSheet } from "./ChatMessagePartialCopyBottomSheet";

/** Opens a sheet for copying a part of a message. */
export function usePartialCopy() {
  const { show } = useCustomScreenTrueSheet();
  return (content: string) =>
    show({
      Component: <ChatMessagePartialCopyBottomSheet content={content} />,
      trueSheetProps: { detents: [0.85, 1], scrollable: true, accessibilityLabel: "선택 복사하기" },
    });
}
