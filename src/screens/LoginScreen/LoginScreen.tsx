import { useNavigation } from "@react-navigation/native";
import { type ReactNode, useEffect, useState } from "react";
import { Platform, Pressable, StyleSheet } from "react-native";
import Animated, { FadeIn, FadeOut, LayoutAnimationConfig } from "react-native-reanimated";
import Svg, { Path, type SvgProps } from "react-native-svg";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TooltipView } from "@/components/common/design/TooltipView";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import type { ColorValue } from "@/components/common/design/utils/colors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { CloseButton } from "@/components/common/layouts/BottomButton";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useGetRewardPebbitQuantity } from "@/features/wallet/costs";
import { CachedImage } from "@/platform/CachedImage";
import { ENV } from "@/platform/env";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useGuestLoginGateStore, useRedirectUrlStore } from "@/services/session/guestStores";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { LoginAnalytics } from "./LoginAnalytics";

/** Users who leave without logging in aren't redirected after a later login. */
function useClearRedirectOnLeave() {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener("beforeRemove", () => {
        if (useCurrentUserStore.getState().currentUser === null) {
          useRedirectUrlStore.getState().clearRedirectUrl();
        }
      }),
    [navigation],
  );
}

const IMAGE_COUNT = 16;
const IMAGE_FOLDER = `${ENV.IMAGE_URL}/tavio/graphics/login/20260610`;

const illustrationStyles = StyleSheet.create({
  box: { width: 300, aspectRatio: 1.1857707509881423 },
  fill: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 },
});

/** Shows the next picture on press. */
function Illustration() {
  const [index, setIndex] = useState(() => Math.floor(Math.random() * IMAGE_COUNT));
  return (
    <Pressable
      style={illustrationStyles.box}
      accessibilityRole="button"
      accessibilityLabel="다른 그림 보기"
      onPress={() => setIndex((index + 1) % IMAGE_COUNT)}
    >
      <LayoutAnimationConfig skipEntering>
        <Animated.View key={index} style={illustrationStyles.fill} entering={FadeIn} exiting={FadeOut}>
          <CachedImage
            uri={`${IMAGE_FOLDER}/login_asset_${index + 1}_app.webp`}
            style={illustrationStyles.fill}
          />
        </Animated.View>
      </LayoutAnimationConfig>
    </Pressable>
  );
}

type Props = {
  label: string;
  bgColor: ColorValue;
  color?: ColorToken;
  icon?: ReactNode;
  onPress: () => void;
};

const SignInButton = ({ label, bgColor, color = "primary", icon, onPress }: Props) => (
  <HStack.Pressable
    accessibilityRole="button"
    bgColor={bgColor}
    height={52}
    borderRadius={12}
    alignItems="center"
    justifyContent="center"
    gap={8}
    onPress={onPress}
  >
    {icon && <ThemedIcon color={color}>{icon}</ThemedIcon>}
    <Typo weight="semibold" fontColor={color} leading="none">
      {label}
    </Typo>
  </HStack.Pressable>
);

const KakaoIcon = ({ color, ...props }: SvgProps) => (
  <Svg viewBox="0 0 20 20" {...props}>
    <Path
      fill={color}
      d="M10 2.5C5.3 2.5 1.5 5.4 1.5 9c0 2.3 1.6 4.3 4 5.5l-.8 3c-.1.4.3.6.6.4l3.6-2.4 1.1.1c4.7 0 8.5-2.9 8.5-6.6S14.7 2.5 10 2.5Z"
    />
  </Svg>
);

const AppleIcon = ({ color, ...props }: SvgProps) => (
  <Svg viewBox="0 0 20 20" {...props}>
    <Path
      fill={color}
      d="M13.3 1c.1 1.1-.3 2.1-.9 2.9-.7.8-1.7 1.3-2.7 1.3-.1-1 .4-2.1 1-2.8.7-.8 1.8-1.3 2.6-1.4ZM16.8 14.2c-.8 1.9-2 3.9-3.7 3.9-1.3 0-1.7-.8-3.1-.8s-1.9.8-3.1.8C4 18.1 2.2 12.8 3 9.5c.6-2.3 2.3-3.6 4-3.6 1.3 0 2.2.9 3.2.9s1.7-.9 3.4-.9c1.2 0 2.4.6 3.2 1.7-2.7 1.6-2.3 5.5 0 6.6Z"
    />
  </Svg>
);

const styles = StyleSheet.create({ reward: { alignSelf: "center", marginBottom: 4 } });

export default function LoginScreen() {
  const navigation = useRootNavigation();
  const { redirectUrl, clearRedirectUrl } = useRedirectUrlStore();
  const dismissLoginGate = useGuestLoginGateStore((state) => state.dismissLoginGate);
  const { quantity } = useGetRewardPebbitQuantity("welcomePebbit");
  useClearRedirectOnLeave();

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
