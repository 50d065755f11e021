/*
 * Gives a function that opens a sheet with a message's text, already selected, so that the reader
 * can narrow the selection and copy a part. The sheet scrolls, because the text is shown in full.
 */
import { Platform } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import { SheetScrollView } from "@/components/common/sheets/SheetScrollView";
import { SelectedText } from "./SelectedText";

const BOTTOM_SPACE = Platform.OS === "android" ? 100 : 20;

const ChatMessagePartialCopyBottomSheet = ({ content }: { content: string }) => (
  <SheetScrollView nestedScrollEnabled>
    <VStack ph={24} pt={SheetStyle.normal.pt} pb={BOTTOM_SPACE} gap={16}>
      <Typo size="lg" weight="bold" role="heading">
        선택 복사하기
      </Typo>
      <SelectedText>{content}</SelectedText>
    </VStack>
  </SheetScrollView>
);

/** Opens a sheet for copying a part of a message. */
export function usePartialCopy() {
  const { show } = useCustomScreenTrueSheet();
  // The element is built at the call with the content passed in, so one hook serves many messages
  // and an open sheet keeps its text.
  return (content: string) =>
    show({
      Component: <ChatMessagePartialCopyBottomSheet content={content} />,
      trueSheetProps: { detents: [0.85, 1], scrollable: true, accessibilityLabel: "선택 복사하기" },
    });
}
