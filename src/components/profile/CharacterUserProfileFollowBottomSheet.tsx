/*
 * Fills the push-notice sheet with the face and name of a followed profile. Accepting runs the
 * sheet's callback, which patches the follow entry so that new works of this profile send notices;
 * declining is left to the caller's callback.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { PushLandingBottomSheet } from "@/components/notifications/PushLandingBottomSheet";
import type { FollowEntry } from "@/features/userProfile/records";
import { usePatchFollowData } from "./usePatchFollowData";

/**
 * Each field may be missing, so the sheet has to cope with a profile that is only partly known.
 */
export type FollowedProfile = Partial<
  Pick<FollowEntry["profile"], "_id" | "zorliUid" | "nickname" | "profileImage">
>;

type Props = { userProfile?: FollowedProfile; laterButtonCallback?: () => void };

const FACE = 80;

/** Offers notices of the new works of somebody who has just been followed. */
export function CharacterUserProfileFollowBottomSheet({ userProfile, laterButtonCallback }: Props) {
  const { mutate: patchFollowData } = usePatchFollowData();
  // This return has to stay below the hook call, since React needs the same hooks on each render.
  if (!userProfile) return null;
  // The patch takes both ids as strings, hence the defaults for missing ones.
  const { _id: profileId = "", zorliUid = "", nickname, profileImage } = userProfile;
  return (
    <PushLandingBottomSheet
      types={{ socialSettings: { newContent: true } }}
      screenName="UserProfileScreen"
      callback={() =>
        patchFollowData({ profileId, zorliUid, params: { notificationSetting: { newCharacter: true } } })
      }
      laterButtonCallback={laterButtonCallback}
    >
      <VStack flex={1} alignItems="center" justifyContent="center" gap={12}>
        {profileImage?.w600 ? (
          <Image uri={profileImage.w600} width={FACE} height={FACE} borderRadius={FACE / 2} />
        ) : (
          <VStack width={FACE} height={FACE} borderRadius={FACE / 2} bgColor="accent" />
        )}
        <Typo size="lg" leading="paragraph" weight="bold" textAlign="center" role="heading">
          {`${nickname}님의\n소식을 놓치지 마세요!`}
        </Typo>
        <Typo size="base" leading="paragraph" weight="medium" textAlign="center" fontColor="lineGray1">
          새로운 작품이 공개 됐을 때 알림을 보내드려요
        </Typo>
      </VStack>
    </PushLandingBottomSheet>
  );
}
