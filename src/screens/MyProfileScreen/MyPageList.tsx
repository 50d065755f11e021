/*
 * Renders the grouped menu of the profile tab and builds most of its navigation actions. GROUPS
 * holds the static rows, and each row names a handler that MyPageList looks up among its props
 * when it renders. useMyPageList supplies these handlers, some of which log an event before they
 * navigate. It has no revenue handler, so the parent must add onPressMyRevenue, and a parent may
 * also swap in others, as the guest content does with its gate.
 */
import Ban from "lucide-react-native/icons/ban";
import BookHeart from "lucide-react-native/icons/book-heart";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import Coins from "lucide-react-native/icons/coins";
import Headset from "lucide-react-native/icons/headset";
import Heart from "lucide-react-native/icons/heart";
import ImageIcon from "lucide-react-native/icons/image";
import Medal from "lucide-react-native/icons/medal";
import Megaphone from "lucide-react-native/icons/megaphone";
import MessageCircle from "lucide-react-native/icons/message-circle";
import SlidersHorizontal from "lucide-react-native/icons/sliders-horizontal";
import Store from "lucide-react-native/icons/store";
import UserPlus from "lucide-react-native/icons/user-plus";
import { type ComponentType, Fragment } from "react";
import { StyleSheet, View } from "react-native";
import { Divider } from "@/components/common/design/Divider";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { MyPageListItem } from "@/components/common/lists/MyPageListItem";
import { StaffRows } from "@/components/devTools/StaffRows";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { MyProfileAnalytics } from "./MyProfileAnalytics";

/**
 * The names that tie a row in GROUPS to a prop of MyPageList. Adding one here obliges each parent
 * that renders the list to pass that handler.
 */
type RowHandler =
  | "onPressStore"
  | "onPressReferral"
  | "onPressAssignment"
  | "onPressMyRevenue"
  | "onPressImageGeneration"
  | "onPressLikedCharacters"
  | "onPressSubscribedStorySeries"
  | "onPressChatRoomDefaultSetting"
  | "onPressPersonalizedSettings"
  | "onPressBlockCenter"
  | "onPressNotice"
  | "onPressCustomerService";

/**
 * Record makes each handler required, so a parent that leaves one out fails type checking instead
 * of rendering a row that does nothing.
 */
type Props = Record<RowHandler, () => void> & { hasNewAnnouncement: boolean; isCreator: boolean };
type Row = { title: string; Icon: ComponentType; handler: RowHandler };

/**
 * Shared by the row and the comparison in MyPageList, which swaps this title for the application
 * wording when isCreator is false. If the two strings drifted apart, the swap would stop working.
 */
const REVENUE = "크리에이터 수익";

/**
 * Outer and inner order is the display order, with a divider before each group except the first.
 * The first title of a group is its React key and the handler is the key of a row, so first titles
 * must differ between groups and handlers must differ within one.
 */
const GROUPS: Row[][] = [
  [
    { title: "캐시 스토어", Icon: Store, handler: "onPressStore" },
    { title: "친구 초대", Icon: UserPlus, handler: "onPressReferral" },
    { title: "활동 배지", Icon: Medal, handler: "onPressAssignment" },
    { title: REVENUE, Icon: Coins, handler: "onPressMyRevenue" },
  ],
  [
    { title: "이미지", Icon: ImageIcon, handler: "onPressImageGeneration" },
    { title: "좋아요 목록", Icon: Heart, handler: "onPressLikedCharacters" },
    {
      title: "구독함",
      Icon: BookHeart,
      handler: "onPressSubscribedStorySeries",
    },
    {
      title: "채팅방 설정",
      Icon: MessageCircle,
      handler: "onPressChatRoomDefaultSetting",
    },
    {
      title: "개인 맞춤 설정",
      Icon: SlidersHorizontal,
      handler: "onPressPersonalizedSettings",
    },
    { title: "차단 관리", Icon: Ban, handler: "onPressBlockCenter" },
  ],
  [
    { title: "공지사항", Icon: Megaphone, handler: "onPressNotice" },
    { title: "고객센터", Icon: Headset, handler: "onPressCustomerService" },
  ],
];

const styles = StyleSheet.create({ dot: { width: 6, height: 6, borderRadius: 3 } });

/**
 * The dot carries its meaning by colour alone, so the role and label give assistive technology
 * something to announce. MyPageList places it only on the onPressNotice row, and only while
 * hasNewAnnouncement is true.
 */
function NewBadge() {
  const { colors } = useColors();
  return (
    <View role="img" aria-label="새 공지" style={[styles.dot, { backgroundColor: colors.brandStroke }]} />
  );
}

/** The menu of the MY tab. */
export const MyPageList = ({ hasNewAnnouncement, isCreator, ...handlers }: Props) => (
  <VStack>
    {GROUPS.map((rows, index) => (
      <Fragment key={rows[0]?.title}>
        {index > 0 && <Divider />}
        <VStack ph={20} pv={12} gap={4}>
          {rows.map(({ title, Icon, handler }) => (
            <MyPageListItem
              key={handler}
              title={title === REVENUE && !isCreator ? "크리에이터 신청" : title}
              onPress={handlers[handler]}
              leftIcon={
                <ThemedIcon width={20}>
                  <Icon />
                </ThemedIcon>
              }
              rightElement={handler === "onPressNotice" && hasNewAnnouncement && <NewBadge />}
              rightIcon={
                <ThemedIcon color="lineGray1" width={20}>
                  <ChevronRight />
                </ThemedIcon>
              }
            />
          ))}
        </VStack>
      </Fragment>
    ))}
    <StaffRows />
  </VStack>
);

/** The actions of the menu. */
export function useMyPageList() {
  const navigation = useRootNavigation();
  // The object and its functions are created anew on each render. Beyond the row handlers it
  // carries onPressMegaTalk, which no row uses.
  return {
    // Meant for the profile card rather than the list: LoggedInMyProfileContent takes it out of
    // this object and passes it to MyProfileSection. The from parameter tells the target screen
    // where the visit began.
    onPressMegaTalk() {
      MyProfileAnalytics.logMyPageCategoryClick("megatalk");
      navigation.navigate("MegaTalkScreen", { from: "my_page" });
    },
    // Navigates without logging an event here, as do the assignment, liked, personalized, block
    // and notice rows.
    onPressStore: () => navigation.navigate("TavioStoreScreen"),
    // Guests use this handler too, without the login gate. The event is logged before navigation
    // starts.
    onPressReferral() {
      MyProfileAnalytics.logReferralClick();
      navigation.navigate("ReferralScreen", {});
    },
    onPressAssignment: () => navigation.navigate("AssignmentScreen"),
    onPressImageGeneration() {
      MyProfileAnalytics.logImageClick();
      navigation.navigate("ImageGenerationScreen");
    },
    onPressLikedCharacters: () => navigation.navigate("LikedContentsScreen", {}),
    onPressSubscribedStorySeries() {
      MyProfileAnalytics.logSubscribedSeriesClick();
      navigation.navigate("MySubscribedStorySeriesScreen");
    },
    // Logs through MyProfileAnalytics, which labels this event with the feature name "character".
    onPressChatRoomDefaultSetting() {
      MyProfileAnalytics.logChatDefaultSettingsClick();
      navigation.navigate("ChatDefaultSettingScreen");
    },
    onPressPersonalizedSettings: () => navigation.navigate("PersonalizedSettingsScreen"),
    onPressBlockCenter: () => navigation.navigate("BlockCenterScreen", {}),
    onPressNotice: () => navigation.navigate("AnnouncementListScreen"),
    // Guests don't get this handler: their content passes its own function, which opens the same
    // screen without the event.
    onPressCustomerService() {
      MyProfileAnalytics.logUserVoiceCenterClick();
      navigation.navigate("CustomerServiceScreen");
    },
  };
}
