/*
 * Tells the user that the story couldn't be loaded and offers a retry button, whose effect is left
 * entirely to the caller.
 */
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

export const FailedStory = ({ onPressRetry }: { onPressRetry: () => void }) => (
  <VStack pv={80} gap={12} alignItems="center">
    <Typo fontColor="mutedForeground">스토리를 불러오지 못했어요</Typo>
    <Button label="다시 시도" variant="outline" onPress={onPressRetry} />
  </VStack>
);
