import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";

/** A quiet line while a room is cut off and nothing tries to reach it any more. */
export function LostConnectionView({ onPressReconnect }: { onPressReconnect: () => void }) {
  return (
    <HStack role="status" bgColor="secondary" justifyContent="center" alignItems="center" gap={8} pv={6}>
      <Typo size="xs" fontColor="mutedForeground">
        연결이 끊겼어요
      </Typo>
      <Pressable role="button" pressedEffect hitSlop={10} onPress={onPressReconnect}>
        <Typo size="xs" weight="semibold" textDecorationLine="underline">
          다시 연결
        </Typo>
      </Pressable>
    </HStack>
  );
}
