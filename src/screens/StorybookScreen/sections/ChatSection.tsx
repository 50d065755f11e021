/*
 * Shows the chat model picker with its open state and chosen model held here. The models come from
 * a hook, and two of them are altered on the way to the picker so that special offers can be seen.
 */
import { useState } from "react";
import { ChatModelSelectBottomSheet } from "@/components/chat/ChatModelSelectBottomSheet";
import { VStack } from "@/components/common/design/stacks/VStack";
import { useGetChatModelV3 } from "@/features/chat/models/useGetChatModelV3";
import type { ChatModel } from "@/features/chat/records";

export default function ChatSection() {
  const { models } = useGetChatModelV3("story");
  const [current, setCurrent] = useState("river");
  const [isOpen, setIsOpen] = useState(false);
  const [first, second, ...others] = models;
  // With models A, B and C, A becomes blocked with a quantity of 12, B gets a discounted quantity
  // of 9 and C stays as it is. The spreads make copies, so the hook's objects aren't changed. With
  // fewer than two models the list passes unaltered.
  const offers: ChatModel[] =
    first && second
      ? [
          { ...first, isBlock: true, pebbitQuantity: 12 },
          { ...second, pebbitEvent: { discountedPebbitQuantity: 9 } },
          ...others,
        ]
      : models;
  return (
    <VStack alignItems="flex-start">
      <ChatModelSelectBottomSheet
        availableModels={offers}
        currentModelId={current}
        onPressModel={({ _id }) => setCurrent(_id)}
        isModelSelectBottomSheetVisible={isOpen}
        setIsModelSelectBottomSheetVisible={setIsOpen}
        size="small"
        contentTitle="대화 모드"
      />
    </VStack>
  );
}
