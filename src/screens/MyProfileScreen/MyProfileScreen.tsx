/*
 * Shows the profile tab in one of two forms, chosen by whether the session store holds a user.
 * Guests get a sign-up card and a menu in which most rows run the login gate. Logged-in users get
 * their profile card, or a retry prompt if the profile failed to load, above a menu with working
 * actions. Both forms end with the community links and take their handlers from the hooks of the
 * sibling modules, so this code mainly decides which handler goes to which part.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import Settings from "lucide-react-native/icons/settings";
import { ScrollView, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { NavigationHeader } from "@/components/common/design/NavigationHeader";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useGateAction } from "@/features/session/useGateAction";
import { useMyProfile } from "@/features/userProfile/myProfile";
import { useGetRewardPebbitQuantity } from "@/features/wallet/costs";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { CommunitySection, useCommunitySection } from "./CommunitySection";
import { MyPageList, useMyPageList } from "./MyPageList";
import { MyProfileAnalytics } from "./MyProfileAnalytics";
import { Card, MyProfileSection, useMyProfileSection } from "./MyProfileSection";

/**
 * The icon has no text, so the label names the button for screen readers. The action comes from
 * the parent: the gate for guests, the settings screen for logged-in users.
 */
const SettingButton = ({ onPress }: { onPress: () => void }) => (
  <ThemedIcon.Pressable
    accessibilityRole="button"
    accessibilityLabel="설정"
    hitSlop={10}
    width={24}
    onPress={onPress}
  >
    <Settings />
  </ThemedIcon.Pressable>
);

/**
 * In the row, text takes the width left between the icon and the chevron, which pushes the chevron
 * to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, padding: 16 },
  text: { flex: 1 },
});

/**
 * Invites a guest to sign up and names the welcome reward when its size is known. The whole row is
 * the button, and Card gives it the same frame as the profile card.
 */
function GuestCtaCard() {
  const navigation = useRootNavigation();
  // Only a quantity above 0 appears in the text: 100 gives "가입하고 페빗 100개 받기", while 0 gives the
  // wording without a number, so the card never promises zero.
  const { quantity } = useGetRewardPebbitQuantity("welcomePebbit");
  // Logs first, then navigates, so the click is recorded before the login screen opens.
  function openLogin() {
    MyProfileAnalytics.logLoginClick();
    navigation.navigate("LoginScreen");
  }
  return (
    <VStack ph={20} pv={12}>
      <Card>
        <Pressable pressedEffect accessibilityRole="button" style={styles.row} onPress={openLogin}>
          <HStack
            width={48}
            height={32}
            borderRadius={16}
            bgColor="accent"
            alignItems="center"
            justifyContent="center"
          >
            <ThemedIcon width={24}>
              <PebbitIcon />
            </ThemedIcon>
          </HStack>
          <Typo weight="semibold" style={styles.text}>
            {quantity > 0 ? `가입하고 페빗 ${quantity}개 받기` : "가입하고 페빗 받기"}
          </Typo>
          <ThemedIcon width={24}>
            <ChevronRight />
          </ThemedIcon>
        </Pressable>
      </Card>
    </VStack>
  );
}

/**
 * Reuses MyPageList with guest values: hasNewAnnouncement is false, so no dot appears, and
 * isCreator is false, so the revenue row shows the application title. Notices, customer service
 * and referral stay open to guests, while the remaining rows and the settings button go through
 * the gate.
 */
function GuestMyProfileContent() {
  const navigation = useRootNavigation();
  const { runGate } = useGateAction();
  // Only these two handlers are taken from the hook. The others navigate straight to their screens
  // and would bypass the gate.
  const { onPressReferral, onPressNotice } = useMyPageList();
  // The wrapper drops the press event, so runGate is called without arguments whichever row is
  // pressed.
  const gate = () => runGate();
  return (
    <ScreenLayout bottomInset={false}>
      <TopNavigation
        LeftElement={
          <Typo size="xl" weight="bold" accessibilityRole="header">
            MY
          </Typo>
        }
        RightElement={<SettingButton onPress={gate} />}
      />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <GuestCtaCard />
        <MyPageList
          hasNewAnnouncement={false}
          isCreator={false}
          onPressNotice={onPressNotice}
          onPressCustomerService={() => navigation.navigate("CustomerServiceScreen")}
          onPressReferral={onPressReferral}
          onPressStore={gate}
          onPressMyRevenue={gate}
          onPressAssignment={gate}
          onPressImageGeneration={gate}
          onPressLikedCharacters={gate}
          onPressBlockCenter={gate}
          onPressPersonalizedSettings={gate}
          onPressChatRoomDefaultSetting={gate}
          onPressSubscribedStorySeries={gate}
        />
        <CommunitySection {...useCommunitySection()} />
      </ScrollView>
    </ScreenLayout>
  );
}

/** Replaces the profile card, which can't open a profile without its data. */
const ProfileError = ({ onRetry }: { onRetry: () => void }) => (
  <VStack height={140} gap={8} alignItems="center" justifyContent="center" role="alert">
    <Typo fontColor="mutedForeground">프로필을 불러오지 못했어요</Typo>
    <Button size="default" variant="secondary" label="다시 시도" onPress={onRetry} />
  </VStack>
);

/**
 * Splits the results of two hooks between the profile card and the menu. The header sits outside
 * NetworkErrorBoundary, so the settings button stays on screen when something inside the boundary
 * throws. A failed profile load replaces only the card, and the menu below still renders with
 * isCreator falling back to false.
 */
function LoggedInMyProfileContent() {
  // The rest object keeps the quantities and the two press handlers that MyProfileSection takes as
  // they are. The profile is pulled out because its fields must be renamed to props, such as
  // nickname to profileName.
  const { userProfile, hasNewAnnouncement, onPressSetting, ...section } = useMyProfileSection();
  // The profile data comes from the hook above; this one supplies the failure flag and the retry
  // action for ProfileError.
  const { hasFailed, retry } = useMyProfile();
  // onPressMegaTalk belongs to the card, so it is separated here and the remaining handlers can be
  // spread into MyPageList.
  const { onPressMegaTalk, ...rows } = useMyPageList();
  // Used twice: the card gets it through the spread of section, and the list gets it by name
  // because useMyPageList doesn't provide it.
  const { onPressMyRevenue } = section;
  return (
    <ScreenLayout bottomInset={false}>
      <NavigationHeader variant="title" title="MY" rightSlot={<SettingButton onPress={onPressSetting} />} />
      <NetworkErrorBoundary>
        <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
          {hasFailed ? (
            <ProfileError onRetry={retry} />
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

/**
 * The two forms are separate components, so each calls only its own hooks, and a login or logout
 * mounts the other form afresh instead of carrying state over.
 */
export default function MyProfileScreen() {
  // Only null counts as a guest. Any other value, undefined included, shows the logged-in content.
  const isGuest = useCurrentUserStore(({ currentUser }) => currentUser === null);
  return isGuest ? <GuestMyProfileContent /> : <LoggedInMyProfileContent />;
}
