import { useQueryClient } from "@tanstack/react-query";
import { useEffect } from "react";
import { showToast } from "@/components/common/design/toast/showToast";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { Dialog } from "@/components/common/popups/Dialog";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import { characterChatQueryKeys } from "@/features/characterChat/queries";
import { useDeleteChatProfile, useGetCharacterChatProfiles } from "@/features/chatProfiles/chatProfiles";
import type { ChatProfileAnalytics } from "@/features/chatProfiles/createChatProfileAnalytics";
import type { ChatProfileData } from "@/features/chatProfiles/records";
import { chatQueryKeys } from "@/features/storyChat/queries";
import type { AppParamList } from "@/services/navigation/routes";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

const MAX_PROFILES = 10;

type Options = {
  isChatRoomBound: boolean;
  /** The profile of the room. */
  chatProfileId?: string;
  analytics: ChatProfileAnalytics;
  formParams: NonNullable<AppParamList["ChatProfileFormScreen"]>;
  deleteDescription: string;
  change: { title: string; description: string; apply: (profile: ChatProfileData) => unknown };
};

export type ChatProfileListState = ReturnType<typeof useChatProfileList>;

/** Shared by both profile screens, which differ in texts, events and what a selection changes. */
export function useChatProfileList({
  isChatRoomBound,
  chatProfileId,
  analytics,
  formParams,
  deleteDescription,
  change,
}: Options) {
  const navigation = useRootNavigation();
  const queryClient = useQueryClient();
  const showActionSheet = useActionSheet();
  const { chatProfiles, isLoading, hasFailed, refetch } = useGetCharacterChatProfiles();
  const { mutateAsync: deleteProfile } = useDeleteChatProfile();
  const detail = isChatRoomBound ? "chat" : "my_page";

  // Rooms whose profile was deleted use the representative one.
  const current =
    (isChatRoomBound && chatProfiles.find(({ _id }) => _id === chatProfileId)) ||
    chatProfiles.find(({ isRepresentative }) => isRepresentative);

  const { logPageView } = analytics;
  useEffect(() => logPageView(detail), [logPageView, detail]);

  function onPressCreate() {
    analytics.logAddButtonClick(detail);
    if (chatProfiles.length >= MAX_PROFILES)
      showToast({ title: `대화 프로필은 최대 ${MAX_PROFILES}개까지 추가할 수 있어요` });
    else navigation.navigate("ChatProfileFormScreen", formParams);
  }

  function edit(chatProfile: ChatProfileData) {
    analytics.logProfileButtonClick(detail, "edit");
    navigation.navigate("ChatProfileFormScreen", { ...formParams, chatProfile });
  }

  function confirmDelete({ _id }: ChatProfileData) {
    analytics.logProfileButtonClick(detail, "delete");
    analytics.logDeleteModalShow(detail);
    void Dialog.show({
      title: "프로필을 삭제하시겠어요?",
      description: deleteDescription,
      primaryActionLabel: "삭제하기",
      secondaryActionLabel: "취소",
      async onPressPrimaryAction() {
        analytics.logDeleteModalButtonClick(detail, "delete");
        await deleteProfile({ chatProfileId: _id });
        void queryClient.invalidateQueries({ queryKey: chatQueryKeys.getChatRoomInfoV2._def });
        void queryClient.invalidateQueries({ queryKey: characterChatQueryKeys.getCharacterChat._def });
      },
      onPressSecondaryAction: () => analytics.logDeleteModalButtonClick(detail, "cancel"),
    });
  }

  return {
    chatProfiles,
    isLoading,
    hasFailed,
    refetch: () => void refetch(),
    representativeProfileId: current?._id,
    shouldShowAddProfileButton: chatProfiles.length < MAX_PROFILES,
    onPressCreate,
    onPressMore(profile: ChatProfileData) {
      analytics.logProfileClick(detail);
      showActionSheet({
        actions: [
          <ActionSheetItem key="edit" title="수정" onPress={() => edit(profile)} />,
          <ActionSheetItem key="delete" title="삭제" onPress={() => confirmDelete(profile)} />,
        ],
      });
    },
    onPressSelectProfile(profile: ChatProfileData) {
      if (profile._id === current?._id) return;
      analytics.logEditProfileButtonClick(detail);
      analytics.logEditModalShow(detail);
      void Dialog.show({
        title: change.title,
        description: change.description,
        primaryActionLabel: "변경하기",
        secondaryActionLabel: "취소",
        onPressPrimaryAction() {
          analytics.logEditModalButtonClick(detail, "edit");
          // Not awaited: the dialog closes at once.
          change.apply(profile);
        },
        onPressSecondaryAction: () => analytics.logEditModalButtonClick(detail, "cancel"),
      });
    },
  };
}
