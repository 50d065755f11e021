/*
 * Shows a party member's profile in a sheet and offers what the user may do with it. MemberSheet
 * works out the user's standing from the party query and the profile store, then hands plain flags
 * and callbacks to PartyChatProfileBottomSheet, which decides which buttons appear. Actions that
 * lead elsewhere wait for the promise of hide before they go on.
 */
import Ellipsis from "lucide-react-native/icons/ellipsis";
import { Button } from "@/components/common/design/Button";
import { Chip } from "@/components/common/design/Chip";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { Dialog } from "@/components/common/popups/Dialog";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { NicknameField } from "@/components/partyChat/PartyInfo";
import { usePostKickPartyChatMember } from "@/features/partyChat/mutations";
import { getMemberPicture } from "@/features/partyChat/profiles";
import { useGetPartyChat } from "@/features/partyChat/queries";
import type { PartyChatMember } from "@/features/partyChat/records";
import { useUserProfileStore } from "@/features/userProfile/myProfile";

type PartyChatProfileBottomSheetProps = {
  /**
   * The whole member record, with the role beside an inner profile that holds nickname,
   * description and picture.
   */
  profile: PartyChatMember;
  /** Before the party starts, profiles can be edited. */
  isWaiting: boolean;
  /**
   * Decides between the two sets of actions: one's own profile can be edited, another's can be
   * reported or, by the host, removed.
   */
  isMyProfile: boolean;
  /** The user is the host. */
  isManager: boolean;
  onPressConfirm: () => void;
  onPressEdit: () => void;
  onPressKick: () => void;
  onPressMore: () => void;
};

/** A member's profile with the actions that the user may take. */
function PartyChatProfileBottomSheet({
  profile: { profile, role },
  isWaiting,
  isMyProfile,
  isManager,
  onPressConfirm,
  onPressEdit,
  onPressKick,
  onPressMore,
}: PartyChatProfileBottomSheetProps) {
  const { nickname, description } = profile;
  // For a host who looks at another member of a waiting party, this gives the more button, removal
  // and confirm, but no edit. On their own profile the same host gets edit and confirm.
  return (
    <VStack gap={24} ph={20} pt={28} pb={16}>
      <HStack alignItems="center" justifyContent="space-between">
        <Typo role="heading" size="lg" weight="semibold">
          프로필 정보
        </Typo>
        {!isMyProfile && (
          <ThemedIcon.Pressable
            role="button"
            accessibilityLabel="더보기"
            hitSlop={8}
            width={28}
            color="lineGray1"
            onPress={onPressMore}
          >
            <Ellipsis />
          </ThemedIcon.Pressable>
        )}
      </HStack>
      <VStack alignItems="center" gap={12}>
        <Image
          uri={getMemberPicture(profile.profileImageUrl)}
          width={80}
          height={80}
          borderRadius={40}
          borderWidth={1}
        />
        <NicknameField nickname={nickname} isManager={role === "manager"} />
        {description ? (
          <Typo size="sm" fontColor="lineGray2" textAlign="center">
            {description}
          </Typo>
        ) : null}
        {isManager && !isMyProfile && <Chip variant="outline" label="내보내기" onPress={onPressKick} />}
      </VStack>
      <HStack gap={8}>
        {isWaiting && isMyProfile && (
          <Button flex={1} variant="secondary" size="large" label="수정" onPress={onPressEdit} />
        )}
        <Button flex={1} size="large" label="확인" onPress={onPressConfirm} />
      </HStack>
    </VStack>
  );
}

type MemberSheetProps = {
  partyChatId: string;
  member: PartyChatMember;
  onPressEdit: () => void;
  /**
   * Called when the menu that holds the report entry is opened, before anything is chosen.
   */
  onShowReport: (userId: string) => void;
  /**
   * Called once the user picks the report entry itself.
   */
  onPressReport: (userId: string) => void;
};

/** The sheet closes before another dialog or screen opens. */
export function MemberSheet({
  partyChatId,
  member,
  onPressEdit,
  onShowReport,
  onPressReport,
}: MemberSheetProps) {
  const { hide } = useCustomScreenTrueSheet();
  const showActionSheet = useActionSheet();
  // Reads the party by id rather than taking it as a prop, so the flags below follow the query's
  // current data.
  const { mutateAsync: kick } = usePostKickPartyChatMember();
  // The party may start while the sheet is open.
  const { partyChat } = useGetPartyChat(partyChatId);
  // Undefined while the store has no profile. It then equals no member's userId, so the sheet
  // treats the member as somebody else and the user as no host.
  const myUserId = useUserProfileStore(({ userProfile }) => userProfile?.userId);
  // Two ids are in play: _id names this membership and is what the kick request takes, while
  // userId names the person and serves for comparisons and reports.
  const {
    _id: userPartyChatId,
    userId,
    profile: { nickname },
  } = member;

  // Without a loaded party both isWaiting and isManager are false, so editing and removal stay
  // hidden until the query has data.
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
            // The request starts on confirmation and not before, so cancelling leaves the member
            // in the party. Its promise is returned to the dialog.
            onPressPrimaryAction: () => kick({ partyChatId, userPartyChatId, nickname }),
            secondaryActionLabel: "취소",
          }),
        )
      }
      onPressMore={() =>
        void hide().then(() => {
          // Runs after the sheet has closed and just before the action sheet opens, so the caller
          // hears of it even if the user then reports nobody.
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
