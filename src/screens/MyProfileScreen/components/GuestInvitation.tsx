/*
 * Shows a short invitation with a button that opens the login screen.
 */
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/**
 * Unlike GuestCtaCard, it logs no event of its own before navigating, so presses here aren't
 * counted as logLoginClick.
 */
export function GuestInvitation() {
  const navigation = useRootNavigation();
  return (
    <VStack height={120} gap={12} alignItems="center" justifyContent="center">
      <Typo fontColor="mutedForeground">로그인하고 나만의 이야기를 시작해요</Typo>
      <Button
        size="default"
        variant="secondary"
        label="로그인"
        onPress={() => navigation.navigate("LoginScreen")}
      />
    </VStack>
  );
}
