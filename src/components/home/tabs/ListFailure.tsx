import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

/** A list that could not be loaded says so, and only it. */
export const ListFailure = ({ onRetry }: { onRetry: () => void }) => (
  <VStack alignItems="center" gap={12} pv={40}>
    <Typo size="sm" fontColor="lineGray2">
      목록을 불러오지 못했어요
    </Typo>
    <Button label="다시 시도" variant="secondary" size="small" onPress={onRetry} />
  </VStack>
);
