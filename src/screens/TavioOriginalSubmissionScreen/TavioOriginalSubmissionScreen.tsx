/*
 * Frames the application form with a title bar and a close button, and passes it the id of the
 * work. The form keeps the entries, the sending and the leave guard to itself, so this screen
 * holds no state.
 */
import X from "lucide-react-native/icons/x";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { hitSlop } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { TavioOriginalSubmissionForm } from "./TavioOriginalSubmissionForm";

export default function TavioOriginalSubmissionScreen() {
  // The route must carry a config with the content in it, since its _id is read without a check.
  const { config } = useRootRoute<"TavioOriginalSubmissionScreen">().params;
  const navigation = useRootNavigation();
  return (
    <KeyboardScreenLayout>
      <TopNavigation
        title="타비오 오리지널 신청"
        RightElement={
          <ThemedIcon.Pressable
            width={28}
            color="primary"
            hitSlop={hitSlop.small}
            accessibilityRole="button"
            accessibilityLabel="닫기"
            onPress={navigation.goBack}
          >
            <X />
          </ThemedIcon.Pressable>
        }
      />
      <TavioOriginalSubmissionForm contentId={config.content._id} />
    </KeyboardScreenLayout>
  );
}
