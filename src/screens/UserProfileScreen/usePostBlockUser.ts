/*
 * Runs the block request as a mutation and, once it succeeds, shows a toast, refreshes the home
 * data and navigates to the home tab. A failure goes to the shared error handler instead.
 */
import { useMutation } from "@tanstack/react-query";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useRefetchHomeData } from "@/features/content/refreshHomeData";
import { postBlockUser } from "@/features/userProfile/api";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Blocks a creator, and leaves for the home, which no longer shows them. */
export function usePostBlockUser() {
  const navigation = useRootNavigation();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { refetchHomeDataWhenBlockAction } = useRefetchHomeData();
  return useMutation({
    mutationFn: postBlockUser,
    onError: handleErrorWithToast,
    async onSuccess() {
      toast({ title: "제작자가 차단되었어요" });
      // Awaited, so the navigation starts only after this call has resolved.
      await refetchHomeDataWhenBlockAction();
      navigation.navigate("BottomTabNavigator", { screen: "HomeScreen", params: {} });
    },
  });
}
