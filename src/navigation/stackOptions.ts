import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { Device } from "@/platform/Device";
import type { AppParamList } from "@/services/navigation/routes";

/** Names of the screens that show no heading of their own. */
const TITLES: Partial<Record<keyof AppParamList, string>> = {
  ARPGGameScreen: "게임",
  CharacterBuilderScreen: "작품 만들기",
  LoginScreen: "로그인",
  SSOScreen: "로그인",
  SearchScreen: "검색",
  WelcomeMissionScreen: "웰컴 미션",
};

export const getStackOptions = ({
  route,
}: {
  route: { name: keyof AppParamList };
}): NativeStackNavigationOptions => ({
  title: TITLES[route.name],
  animation: "slide_from_right",
  headerShown: false,
  presentation: "card",
  orientation: Device.select({ mobile: "portrait", tablet: "default" }),
});
