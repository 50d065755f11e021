import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

type Props = {
  onRetry: () => void;
  title?: string;
  /** For one that stays while it is tried again. */
  isRetrying?: boolean;
};

/** Stands where a list could not be loaded, only while nothing of it is there. */
export const ListFailure = ({ onRetry, title = "목록을 불러오지 못했어요", isRetrying }: Props) => (
  <VStack flexGrow={1} alignItems="center" justifyContent="center" gap={12} pv={40} role="alert">
    <Typo size="sm" fontColor="mutedForeground" textAlign="center">
      {title}
    </Typo>
    <Button label="다시 시도" variant="secondary" size="small" loading={isRetrying} onPress={onRetry} />
  </VStack>
);
