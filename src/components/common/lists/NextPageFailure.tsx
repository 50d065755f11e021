import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";

type Props = { onRetry: () => void; isRetrying?: boolean };

/** Stands under the last row of a list that goes on, but could not be loaded further. */
export const NextPageFailure = ({ onRetry, isRetrying = false }: Props) => (
  <HStack alignItems="center" justifyContent="center" gap={12} pv={20} role="alert">
    <Typo size="sm" fontColor="mutedForeground">
      더 불러오지 못했어요
    </Typo>
    <Button label="다시 시도" variant="secondary" size="small" loading={isRetrying} onPress={onRetry} />
  </HStack>
);
