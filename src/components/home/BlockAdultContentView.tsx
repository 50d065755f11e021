/*
 * Fills the place of adult content with a message and a button that starts the verification. The
 * press goes through a gate, then a check for blocked accounts, and then to the verification
 * screen. Once that is complete, the reader is taken to the home screen.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useToast } from "@/components/common/popups/useToast";
import { useGateAction } from "@/features/session/useGateAction";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { useAdultVerificationStatus } from "@/features/verification/verification";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

const styles = StyleSheet.create({
  wall: { flex: 1, alignItems: "center", justifyContent: "center", gap: 20 },
  picture: { marginTop: 60 },
  texts: { gap: 8 },
});

/** Stands in place of adult content until its reader is verified. */
export function BlockAdultContentView() {
  const navigation = useRootNavigation();
  const toast = useToast();
  const { gateAction } = useGateAction();
  // `isAdultExpired` changes just the title; expired and missing verifications take the same path.
  const { isAdultExpired, createOnVerificationComplete } = useAdultVerificationStatus();

  const verify = gateAction(() => {
    // Read from the store at press time, so a block that was set after the last render still
    // counts. A missing profile isn't treated as blocked and goes on to the verification.
    if (useUserProfileStore.getState().userProfile?.isAdultVerificationBlocked) {
      return toast({ title: "성인 인증이 제한된 계정입니다" });
    }
    // The navigation to the home screen is wrapped by `createOnVerificationComplete`, so the
    // verification status hook takes part in completion before this view's own step is due.
    navigation.navigate("PassVerificationScreen", {
      type: "safety",
      onVerificationComplete: createOnVerificationComplete(() =>
        navigation.navigate("BottomTabNavigator", { screen: "HomeScreen", params: {} }),
      ),
    });
  });

  return (
    <View style={styles.wall}>
      <View style={styles.picture}>
        <Image uri={EMPTY_CASE_IMAGE_URL.ADULT} width={80} height={80} />
      </View>
      <View style={styles.texts}>
        <Typo size="xl" weight="semibold" textAlign="center">
          {isAdultExpired ? "성인 인증이 만료됐어요" : "성인 인증이 완료되지 않았어요"}
        </Typo>
        <Typo size="base" weight="medium" textAlign="center" fontColor="mutedForeground">
          성인탭 열람을 위해 성인 인증이 필요해요
        </Typo>
      </View>
      <Button label="성인 인증" size="default" ph={20} onPress={verify} />
    </View>
  );
}
