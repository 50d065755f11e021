import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

/** In place of the profile: a nameless card would open nobody's page. */
export const ProfileFailure = ({ onRetry }: { onRetry: () => void }) => (
  <VStack height={140} gap={8} alignItems="center" justifyContent="center" role="alert">
    <Typo fontColor="mutedForeground">프로필을 불러오지 못했어요</Typo>
    <Button size="default" variant="secondary" label="다시 시도" onPress={onRetry} />
  </VStack>
);
