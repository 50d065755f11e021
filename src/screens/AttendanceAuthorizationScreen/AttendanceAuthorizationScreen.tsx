/*
 * Explains that attendance needs an identity check and leads on to the verification screen. The
 * caller passes `onVerificationComplete` as a route parameter, and this screen hands it on without
 * acting on the result itself.
 */
import { ScrollView, StyleSheet } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { layout } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ENV } from "@/platform/env";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

const IMAGE_URL = `${ENV.IMAGE_URL}/tavio/graphics/block-case/authorization.webp`;

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 32, padding: 20 },
});

/** Shown before the first attendance, which needs an identity verification. */
export default function AttendanceAuthorizationScreen() {
  // The screen can be opened without parameters. The callback is then undefined, and verification
  // still starts.
  const { onVerificationComplete } = useRootRoute<"AttendanceAuthorizationScreen">().params ?? {};
  // The button uses `replace`, so the verification screen takes this screen's place in the stack.
  // Going back from there leads to whatever was below, not to this explanation.
  const navigation = useRootNavigation();
  return (
    <ScreenLayout>
      <TopNavigation back title="본인 인증" />
      <ScrollView style={layout.flex} contentContainerStyle={styles.content}>
        <Image uri={IMAGE_URL} width={303} height={261} />
        <Typo size="lg" leading="paragraph" weight="semibold" textAlign="center">
          {"타비오 출석 체크를 위해\n최초 1회 본인인증이 필요해요"}
        </Typo>
      </ScrollView>
      <BottomButton
        label="시작하기"
        onPress={() =>
          navigation.replace("PassVerificationScreen", {
            type: "megatalk",
            // The optional call drops the result when the caller gave no callback.
            onVerificationComplete: (result) => onVerificationComplete?.(result),
          })
        }
      />
    </ScreenLayout>
  );
}
