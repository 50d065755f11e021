import { Platform, StyleSheet } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TooltipView } from "@/components/common/design/TooltipView";
import { CloseButton } from "@/components/common/layouts/BottomButton";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useGetRewardPebbitQuantity } from "@/features/wallet/costs";
import { ENV } from "@/platform/env";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useGuestLoginGateStore, useRedirectUrlStore } from "@/services/session/guestStores";
import { AppleIcon } from "./components/AppleIcon";
import { Illustration } from "./components/Illustration";
import { KakaoIcon } from "./components/KakaoIcon";
import { SignInButton } from "./components/SignInButton";
import { LoginAnalytics } from "./LoginAnalytics";
import { useForgetRedirectOnLeave } from "./useForgetRedirectOnLeave";

const styles = StyleSheet.create({ reward: { alignSelf: "center", marginBottom: 4 } });

export default function LoginScreen() {
  const navigation = useRootNavigation();
  const { redirectUrl, clearRedirectUrl } = useRedirectUrlStore();
  const dismissLoginGate = useGuestLoginGateStore((state) => state.dismissLoginGate);
  const { quantity } = useGetRewardPebbitQuantity("welcomePebbit");
  useForgetRedirectOnLeave();

  const close = () => {
    LoginAnalytics.logClickLoginPageBtn({ btn_type: "back" });
    dismissLoginGate();
    clearRedirectUrl();
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace("BottomTabNavigator");
  };
  const openProvider = (provider: "kakao" | "apple") =>
    navigation.navigate("SSOScreen", {
      initialUrl: `${ENV.AUTH_API_URL}/v2/authorize?provider=${provider}`,
    });

  return (
    <ScreenLayout>
      <TopNavigation
        LeftElement={(navigation.canGoBack() || !redirectUrl) && <CloseButton onPress={close} />}
      />
      <VStack flex={1} alignItems="center" justifyContent="center">
        <Illustration />
      </VStack>
      <VStack ph={20} pb={24} gap={12}>
        {quantity > 0 && (
          <TooltipView position="top" label={`가입하고 페빗 ${quantity}개 받기`} style={styles.reward} />
        )}
        <SignInButton
          label="카카오 계정으로 시작하기"
          bgColor="#FEE500"
          color="blackAllMode"
          icon={<KakaoIcon />}
          onPress={() => openProvider("kakao")}
        />
        {Platform.OS === "ios" && (
          <SignInButton
            label="애플 계정으로 시작하기"
            bgColor="blackAllMode"
            color="whiteAllMode"
            icon={<AppleIcon />}
            onPress={() => openProvider("apple")}
          />
        )}
        <SignInButton
          label="다른 방법으로 시작하기"
          bgColor="accent"
          onPress={() => navigation.navigate("SSOScreen")}
        />
      </VStack>
    </ScreenLayout>
  );
}
