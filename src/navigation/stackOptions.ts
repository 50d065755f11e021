import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { Device } from "@/platform/Device";
import type { AppParamList } from "@/services/navigation/routes";

/** Names of the screens that show no heading of their own. */
const TITLES: Partial<Record<keyof AppParamList, string>> = {
  ARPGGameScreen: "게임",
  CharacterBuilderScreen: "작품 만들기",
  EventScreen: "이벤트",
  FeedDetailScreen: "피드",
  LoginScreen: "로그인",
  PassVerificationScreen: "본인 인증",
  SSOScreen: "로그인",
  SearchScreen: "검색",
  UnregisterScreen: "회원 탈퇴",
  WebviewScreen: "웹 페이지",
  WelcomeMissionScreen: "웰컴 미션",
};

/** A web page is called as the link to it was. */
const getOwnTitle = ({ name, params }: { name: string; params?: { title?: string } }) =>
  name === "WebviewScreen" ? params?.title : undefined;

export const getStackOptions = ({
  route,
}: {
  route: { name: keyof AppParamList; params?: object };
}): NativeStackNavigationOptions => ({
  title: getOwnTitle(route) || TITLES[route.name],
  animation: "slide_from_right",
  headerShown: false,
  presentation: "card",
  orientation: Device.select({ mobile: "portrait", tablet: "default" }),
});
