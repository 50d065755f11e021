/*
 * Tells the reader that memories need more messages first, centred in whatever height the parent
 * leaves free.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

export const ChatSummaryEmptyMessage = () => (
  <VStack flexGrow={1} alignItems="center" justifyContent="center" p={20}>
    <Typo textAlign="center" fontColor="lineGray2">
      {"요약 메모리가 추가되려면\n더 많은 메시지가 필요해요."}
    </Typo>
  </VStack>
);
