/*
 * Puts together the signed-in profile page: a title bar with the settings button, then one scroll
 * view with the profile, the menu rows and the community links. Hooks supply the data and the
 * press handlers, and the component only deals them out as props. A failed profile load swaps just
 * the profile part for a retry panel, so the menu and the links stay usable.
 */
import { ScrollView } from "react-native";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { useMyProfile } from "@/features/userProfile/myProfile";
import { useCommunitySection } from "../useCommunitySection";
import { useMyPageList } from "../useMyPageList";
import { useMyProfileSection } from "../useMyProfileSection";
import { CommunitySection } from "./CommunitySection";
import { MyPageList } from "./MyPageList";
import { MyProfileSection } from "./MyProfileSection";
import { ProfileFailure } from "./ProfileFailure";
import { SettingButton } from "./SettingButton";

export function LoggedInMyProfileContent() {
  // What stays in `section` is spread into MyProfileSection; the names taken out here go to other
  // places.
  const { userProfile, hasNewAnnouncement, onPressSetting, ...section } = useMyProfileSection();
  const { hasFailed, retry } = useMyProfile();
  // The charge button sits in the profile card, not in the menu, so its handler is split off
  // before the rest goes to MyPageList.
  const { onPressMegaTalk, ...rows } = useMyPageList();
  // Read without removing it from `section`, because the profile section and the menu both need
  // it.
  const { onPressMyRevenue } = section;
  return (
    <ScreenLayout bottomInset={false}>
      <NavigationHeader variant="title" title="MY" rightSlot={<SettingButton onPress={onPressSetting} />} />
      <NetworkErrorBoundary>
        <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
          {hasFailed ? (
            <ProfileFailure onRetry={retry} />
          ) : (
            <MyProfileSection
              {...section}
              profileName={userProfile?.nickname}
              profileImageUrl={userProfile?.profileImage?.origin}
              followerCount={userProfile?.followerCount}
              followingCount={userProfile?.followingCount}
              isCreator={userProfile?.isCertifiedCreator}
              onPressMegaTalk={onPressMegaTalk}
            />
          )}
          <MyPageList
            {...rows}
            hasNewAnnouncement={hasNewAnnouncement}
            isCreator={userProfile?.isCertifiedCreator ?? false}
            onPressMyRevenue={onPressMyRevenue}
          />
          <CommunitySection {...useCommunitySection()} />
        </ScrollView>
      </NetworkErrorBoundary>
    </ScreenLayout>
  );
}
