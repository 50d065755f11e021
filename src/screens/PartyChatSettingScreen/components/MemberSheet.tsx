/*
 * Connects a member's profile sheet to its follow-up actions: edit, remove and report. The sheet's
 * hide returns a promise, and each follow-up is chained to it, so a dialog, action sheet or form
 * opens after the sheet is gone. Removal asks for confirmation before the mutation runs, while
 * editing and reporting are left to callbacks from the opener.
 */
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { Dialog } from "@/components/common/popups/Dialog";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import type { PartyChatMember } from "@/features/partyChat/records";
import { usePostKickPartyChatMember } from "@/features/partyChat/settings/usePostKickPartyChatMember";
import { useGetPartyChat } from "@/features/partyChat/useGetPartyChat";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { PartyChatProfileBottomSheet } from "./PartyChatProfileBottomSheet";

type Props = {
  partyChatId: string;
  member: PartyChatMember;
  onPressEdit: () => void;
  onShowReport: (userId: string) => void;
  onPressReport: (userId: string) => void;
};

/** A member's profile in its sheet, which closes before anything else begins. */
export function MemberSheet({ partyChatId, member, onPressEdit, onShowReport, onPressReport }: Props) {
  const { hide } = useCustomScreenTrueSheet();
  const showActionSheet = useActionSheet();
  const { mutateAsync: kick } = usePostKickPartyChatMember();
  // The party may begin while somebody looks at a profile.
  const { partyChat } = useGetPartyChat(partyChatId);
  const myUserId = useUserProfileStore(({ userProfile }) => userProfile?.userId);
  // Two ids with different uses: userPartyChatId names the membership that is removed from the
  // party, userId names the account that is reported and compared with the user's own.
  const {
    _id: userPartyChatId,
    userId,
    profile: { nickname },
  } = member;

  // Until the party is loaded, isWaiting and isManager are both false, so the sheet doesn't treat
  // the user as host on missing data.
  return (
    <PartyChatProfileBottomSheet
      profile={member}
      isWaiting={partyChat?.status === "waiting"}
      isMyProfile={userId === myUserId}
      isManager={partyChat !== undefined && partyChat.manager.userId === myUserId}
      onPressConfirm={() => void hide()}
      onPressEdit={() => void hide().then(onPressEdit)}
      onPressKick={() =>
        void hide().then(() =>
          Dialog.show({
            title: `${nickname}님을 내보낼까요?`,
            description: "내보낸 멤버는 이 파티챗에 다시 들어올 수 없어요.",
            primaryActionLabel: "내보내기",
            // Returning the promise of the removal hands the dialog the running request instead of
            // dropping it.
            onPressPrimaryAction: () => kick({ partyChatId, userPartyChatId, nickname }),
            secondaryActionLabel: "취소",
          }),
        )
      }
      onPressMore={() =>
        void hide().then(() => {
          // The impression belongs to the report item, so it is logged when the action sheet opens
          // and not when the profile sheet does.
          onShowReport(userId);
          showActionSheet({
            actions: [
              <ActionSheetItem key="report" title="신고하기" onPress={() => onPressReport(userId)} />,
            ],
          });
        })
      }
    />
  );
}
