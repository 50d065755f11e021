/*
 * Renders the logged-in user's profile card and gathers the data and actions it needs.
 * useMyProfileSection joins the stored profile, the balance, the cash amount and the announcement
 * flag, and the parent passes most of them to MyProfileSection. Values that aren't known yet
 * travel as undefined down to LoadingText, so the layout appears at once and fills in later. The
 * cash query and the revenue card both depend on the creator flag, so other users neither request
 * nor see that amount.
 */
import { useIsFocused } from "@react-navigation/native";
import { useQuery } from "@tanstack/react-query";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import Coins from "lucide-react-native/icons/coins";
import { type ReactNode, useEffect } from "react";
import { StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Divider } from "@/components/common/design/Divider";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { CertifiedCreatorIcon, PebbitIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { LoadingText } from "@/components/common/visuals/ShimmerSkeleton";
import { etcQueryKeys, useCash } from "@/features/content/etcQueries";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { useGetPebbitInfo } from "@/features/wallet/balance";
import { formatNumberWithCommas } from "@/lib/formatNumber";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { MyProfileAnalytics } from "./MyProfileAnalytics";

/**
 * The data fields are optional because the card is rendered before the profile arrives. Only the
 * press handler is required.
 */
type ProfileInfoSectionProps = {
  profileImageUrl?: string;
  profileName?: string;
  /**
   * Decides whether the whole follower line is ready, since followingCount falls back to 0 instead
   * of signalling a missing value.
   */
  followerCount?: number;
  followingCount?: number;
  isCreator?: boolean;
  onPressUserProfile: () => void;
};

/**
 * Half of this is used as the corner radius, so 52 gives a radius of 26 and a round picture.
 * Deriving both from one constant keeps it round if the size changes.
 */
const IMAGE_SIZE = 52;

/**
 * Shrinking lets a long name give way to the creator badge beside it instead of pushing it out of
 * the row.
 */
const profileInfoSectionStyles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, padding: 16 },
  name: { flexShrink: 1 },
});

/**
 * The follower line is built only when followerCount is defined, so a real count of 0 is shown as
 * 0 and not as loading. With 12 followers and no followingCount it reads "팔로워 12명 • 팔로잉 0명". The
 * accent background behind the picture fills its circle until an image covers it.
 */
const ProfileInfoSection = ({
  profileImageUrl,
  profileName,
  followerCount,
  followingCount = 0,
  isCreator = false,
  onPressUserProfile,
}: ProfileInfoSectionProps) => (
  <Pressable
    pressedEffect
    accessibilityRole="button"
    style={profileInfoSectionStyles.row}
    onPress={onPressUserProfile}
  >
    <VStack borderRadius={IMAGE_SIZE / 2} bgColor="accent">
      <Image
        uri={profileImageUrl}
        width={IMAGE_SIZE}
        height={IMAGE_SIZE}
        borderRadius={IMAGE_SIZE / 2}
        accessibilityLabel={`${profileName ?? ""} 프로필 사진`}
      />
    </VStack>
    <VStack flex={1} gap={6}>
      <HStack gap={4} alignItems="center">
        <LoadingText
          size="lg"
          weight="semibold"
          numberOfLines={1}
          style={profileInfoSectionStyles.name}
          barWidth={80}
        >
          {profileName}
        </LoadingText>
        {isCreator && (
          <ThemedIcon color="brandStroke" width={20}>
            <CertifiedCreatorIcon aria-label="공식 크리에이터" />
          </ThemedIcon>
        )}
      </HStack>
      <LoadingText size="sm" fontColor="mutedForeground" barWidth={140}>
        {followerCount === undefined ? undefined : `팔로워 ${followerCount}명 • 팔로잉 ${followingCount}명`}
      </LoadingText>
    </VStack>
    <ThemedIcon color="lineGray1" width={20}>
      <ChevronRight />
    </ThemedIcon>
  </Pressable>
);

/**
 * Hidden overflow clips the children to the rounded corners, so a full-width pressed row can't
 * paint over them. GuestCtaCard in the screen module uses it as well.
 */
export const Card = ({ children }: { children: ReactNode }) => (
  <VStack bgColor="card" borderRadius={12} borderWidth={1} borderColor="border" overflow="hidden">
    {children}
  </VStack>
);

type MegaTalkSectionProps = { quantity?: number; onPressMegaTalk: () => void };

/**
 * Tests for undefined rather than falsiness, so a balance of 0 is formatted and shown instead of
 * looking as if it were still loading.
 */
const MegaTalkSection = ({ quantity, onPressMegaTalk }: MegaTalkSectionProps) => (
  <HStack ph={16} pv={12} gap={8} minHeight={48} alignItems="center">
    <PebbitIcon width={20} height={20} aria-label="페빗" />
    <LoadingText weight="semibold" numberOfLines={1} flex={1}>
      {quantity === undefined ? undefined : `${formatNumberWithCommas(quantity)}개`}
    </LoadingText>
    <Button size="small" label="충전" onPress={onPressMegaTalk} />
  </HStack>
);

type CashSectionProps = { cashQuantity?: string; onPressMyRevenue: () => void };

const cashSectionStyles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", padding: 16 },
});

/**
 * The amount is a string, so "0" is truthy and shows as "0개", while undefined is handed on to
 * LoadingText without the unit.
 */
const CashSection = ({ cashQuantity, onPressMyRevenue }: CashSectionProps) => (
  <Pressable
    pressedEffect
    accessibilityRole="button"
    style={cashSectionStyles.row}
    onPress={onPressMyRevenue}
  >
    <VStack flex={1} gap={8}>
      <Typo size="sm" weight="medium" fontColor="mutedForeground">
        크리에이터 수익
      </Typo>
      <HStack gap={8} alignItems="center">
        <ThemedIcon width={20}>
          <Coins />
        </ThemedIcon>
        <LoadingText weight="semibold">{cashQuantity && `${cashQuantity}개`}</LoadingText>
      </HStack>
    </VStack>
    <ThemedIcon color="lineGray1" width={20}>
      <ChevronRight />
    </ThemedIcon>
  </Pressable>
);

type MyProfileSectionProps = ProfileInfoSectionProps & {
  /** Undefined while loading, like `cashQuantity`. */
  quantity?: number;
  /**
   * Comes ready as text from useCash, unlike quantity, which is a number formatted on display.
   */
  cashQuantity?: string;
  onPressMegaTalk: () => void;
  onPressMyRevenue: () => void;
};

/**
 * Takes out the balance and cash props and forwards the rest to ProfileInfoSection, so a new
 * profile field needs no change here. The revenue card is left out while isCreator is undefined,
 * so it appears only once the profile confirms the flag.
 */
export const MyProfileSection = ({
  quantity,
  cashQuantity,
  onPressMegaTalk,
  onPressMyRevenue,
  ...profile
}: MyProfileSectionProps) => (
  <VStack ph={20} pv={12} gap={12}>
    <Card>
      <ProfileInfoSection {...profile} />
      <Divider />
      <MegaTalkSection quantity={quantity} onPressMegaTalk={onPressMegaTalk} />
    </Card>
    {profile.isCreator && (
      <Card>
        <CashSection cashQuantity={cashQuantity} onPressMyRevenue={onPressMyRevenue} />
      </Card>
    )}
  </VStack>
);

/**
 * Must run under the navigation container, since it reads the focus state and navigates. The
 * parent uses hasNewAnnouncement for the menu and onPressSetting for the header, and the remaining
 * values go to the card.
 */
export function useMyProfileSection() {
  const navigation = useRootNavigation();
  const isFocused = useIsFocused();
  const userProfile = useUserProfileStore((state) => state.userProfile);
  const { quantity, isPending } = useGetPebbitInfo();
  // Defaults to false until the query has data, so the dot doesn't flash during the first load.
  const { data: hasNewAnnouncement = false, refetch } = useQuery(etcQueryKeys.getHasNewAnnouncement);
  // The strict comparison turns a profile that isn't loaded yet into false, which holds the
  // request back until the user is known to be a creator.
  const { cash } = useCash({ enabled: userProfile?.isCertifiedCreator === true });

  // The user may have read the announcements on another screen.
  useEffect(() => {
    // Runs on the first focused render and on each return to the tab. Losing focus also triggers
    // the effect, but the check makes that run do nothing.
    if (isFocused) void refetch();
  }, [isFocused, refetch]);

  // While the balance is pending its quantity is replaced with undefined, so a placeholder number
  // can't be mistaken for the real balance.
  return {
    userProfile,
    quantity: isPending ? undefined : quantity,
    cashQuantity: cash,
    hasNewAnnouncement,
    // Logs through the shared category event, with "profile" as the button type.
    onPressUserProfile() {
      MyProfileAnalytics.logMyPageCategoryClick("profile");
      navigation.navigate("UserProfileScreen", { zorliUid: userProfile?.zorliUid ?? "" });
    },
    // Serves both the revenue card and the revenue row of the menu, so a press on either is logged
    // as "coin".
    onPressMyRevenue() {
      MyProfileAnalytics.logMyPageCategoryClick("coin");
      navigation.navigate("CreatorScreen");
    },
    // Wired to the header button by the parent; guests get the gate there instead.
    onPressSetting() {
      MyProfileAnalytics.logSetClick();
      navigation.navigate("SettingScreen");
    },
  };
}
