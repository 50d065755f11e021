/*
 * Tells the reader that the series cannot be found and offers one button to leave by. The top bar
 * gets no back prop here, so that button carries the way out.
 */
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { layout } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

export function StorySeriesNotFoundEmptyState() {
  const navigation = useRootNavigation();
  // When the stack has nothing beneath this screen, goBack would lead nowhere, so the button opens
  // the home tab instead.
  const leave = () =>
    navigation.canGoBack()
      ? navigation.goBack()
      : navigation.navigate("BottomTabNavigator", { screen: "HomeScreen", params: {} });
  return (
    <KeyboardScreenLayout>
      <TopNavigation title="시리즈" />
      <EmptyCase
        style={layout.flexCenter}
        title="시리즈를 찾을 수 없어요"
        description={"작품이 존재하지 않거나\n다른 페이지로 변경되어 찾을 수 없습니다"}
        buttonLabel="이전 페이지"
        buttonLeftIcon={ChevronLeft}
        buttonVariant="outline"
        onPressButton={leave}
      />
    </KeyboardScreenLayout>
  );
}
