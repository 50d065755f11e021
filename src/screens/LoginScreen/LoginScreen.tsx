import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ENV } from "@/platform/env";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useGuestLoginGateStore } from "@/services/session/useGuestLoginGateStore";

/** Where a guest signs in, or decides to look around first. */
export default function LoginScreen() {
  const navigation = useRootNavigation();
  const dismissLoginGate = useGuestLoginGateStore((state) => state.dismissLoginGate);

  const close = () => {
    dismissLoginGate();
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace("BottomTabNavigator");
  };

  return (
    <ScreenLayout>
      <TopNavigation back onPressBack={close} />
      <VStack flex={1} alignItems="center" justifyContent="center" gap={8}>
        <Typo size="2xl" weight="bold">
          타비오
        </Typo>
        <Typo fontColor="mutedForeground">내가 주인공인 이야기</Typo>
      </VStack>
      <VStack ph={20} pb={24} gap={12}>
        <HStack.Pressable
          accessibilityRole="button"
          bgColor="#FEE500"
          height={52}
          borderRadius={12}
          alignItems="center"
          justifyContent="center"
          onPress={() =>
            navigation.navigate("SSOScreen", {
              initialUrl: `${ENV.AUTH_API_URL}/v2/authorize?provider=kakao`,
            })
          }
        >
          <Typo weight="semibold" fontColor="blackAllMode" leading="none">
            카카오 계정으로 시작하기
          </Typo>
        </HStack.Pressable>
      </VStack>
    </ScreenLayout>
  );
}
