/*
 * Renders the row of buttons under a profile, and which ones depends on whose page it is. The
 * owner gets one full-width edit button; a visitor gets follow and gift side by side, each
 * reporting through its own callback.
 */
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import type { UserProfile } from "@/features/userProfile/records";

type Props = {
  userProfile: UserProfile;
  isMyProfile: boolean;
  /**
   * Puts only the follow button into its loading state; isGiving does the same for the gift
   * button, so one request leaves the other button as it was.
   */
  isFollowBusy: boolean;
  isGiving: boolean;
  onPressEditProfile: () => void;
  onPressDonate: () => void;
  onPressFollowButton: () => void;
};

/** What a visitor can do for somebody, or the owner with their own page. */
export function UserProfileStats({
  userProfile: { isFollowing },
  isMyProfile,
  isFollowBusy,
  isGiving,
  onPressEditProfile,
  onPressDonate,
  onPressFollowButton,
}: Props) {
  // The owner's case returns first, so isFollowing and both busy flags have no effect there.
  if (isMyProfile)
    return <Button fullWidth variant="secondary" label="프로필 수정" onPress={onPressEditProfile} />;
  return (
    <HStack gap={8}>
      <Button
        flex={1}
        variant={isFollowing ? "outline" : "primary"}
        label={isFollowing ? "팔로잉" : "팔로우"}
        loading={isFollowBusy}
        onPress={onPressFollowButton}
      />
      <Button
        flex={1}
        variant="brandOpacity"
        label="페빗 선물"
        LeftElement={<PebbitIcon width={16} height={16} />}
        loading={isGiving}
        onPress={onPressDonate}
      />
    </HStack>
  );
}
