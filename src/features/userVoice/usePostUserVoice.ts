/*
 * Submits feedback on the app and, once the server has accepted it, thanks the person and leads to
 * the home screen.
 */
import { useMutation } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { ApiInstance } from "@/services/http/ApiInstance";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import type { UserVoice } from "./records";

const postUserVoice = (body: UserVoice) => ApiInstance.Tavio.post("/user-voices", body);

export function usePostUserVoice() {
  const navigation = useRootNavigation();
  const { handleErrorWithToast } = useApiErrorHandler();
  const toast = useToast();
  return useMutation({
    mutationFn: postUserVoice,
    // Runs only after an accepted request. After a failure nothing here navigates, so the person
    // stays where the feedback was entered.
    onSuccess() {
      toast({ title: "제출해주셔서 감사합니다." });
      navigation.navigate("BottomTabNavigator", { screen: "HomeScreen", params: {} });
    },
    onError: handleErrorWithToast,
  });
}
