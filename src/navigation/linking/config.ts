/*
 * Declares which paths open which screens, which URL prefixes belong to the app, and which screens
 * guests may reach by link. A URL loses its prefix in `getLinkPath`; the rest is matched against
 * `config`, whose `parse` functions adjust single params. The table also serves the other way:
 * `getPathFromState` looks up its top-level keys to decide whether an open screen has a browser
 * URL. Adding a screen here thus affects both directions, and guests are sent to the login for it
 * unless `guestRoutes` names it too.
 */
import type { LinkingOptions } from "@react-navigation/native";
import { ENV } from "@/platform/env";
import type { AppParamList, RootRouteName, TabRouteName } from "@/services/navigation/routes";

/**
 * Returning undefined lets `parsePath` drop the param, as it keeps only text:
 * `episode-chat/abc/null` opens with just `characterId: "abc"`. The match is exact, so an empty
 * text or `Null` passes unchanged.
 */
const dropNull = (text: string) => (text === "null" ? undefined : text);
/** Ignore `funnelId` from links. */
const funnelId = () => "undefined";

/** Paths of links, which are also the browser's URLs. */
export const config: NonNullable<LinkingOptions<AppParamList>["config"]> = {
  initialRouteName: "BottomTabNavigator",
  screens: {
    ARPGCharacterCardListScreen: { path: "arpg/:gameId/cards", parse: { gameId: dropNull } },
    ARPGGameInfoScreen: { path: "arpg", parse: { funnelId } },
    ARPGGameScreen: {
      path: "arpg/:gameId/:cardId",
      parse: { gameId: dropNull, cardId: dropNull, funnelId },
    },
    AdultRankingDetailScreen: "ranking",
    AlarmScreen: "alarms",
    AlarmSettingScreen: "alarm-settings",
    AnnouncementListScreen: "announcements",
    AnnouncementScreen: "announcements/:id",
    AssignmentScreen: "assignments",
    BlockCenterScreen: { path: "block-center/:initialTabKey?", parse: { initialTabKey: dropNull } },
    BottomTabNavigator: {
      screens: {
        HomeScreen: { path: "home/:name?/:initialTabKey?", parse: { name: dropNull } },
        ChatRoomListScreen: "chat-list",
        MyContentScreen: "my-character",
        MyProfileScreen: "me",
        PartyChatLobbyScreen: "party-chat-lobby",
      },
    },
    CharacterChatScreen: {
      path: "single-character-chat/:characterId/:chatId?",
      parse: { chatId: dropNull, funnelId },
    },
    CharacterChatSettingScreen: {
      path: "single-character-chat-setting/:characterId/:chatId?",
      parse: { chatId: dropNull },
    },
    CharacterInfoScreen: {
      path: "single-character/:characterId/:initialTabKey?",
      parse: { initialTabKey: dropNull, funnelId },
    },
    ChatProfileSettingScreen: "chat-profile",
    ContentPreferenceSettingScreen: "content-preference-settings",
    TavioOriginalDetailScreen: "original",
    TavioStoreScreen: "tavio-store",
    CreatorScreen: "creator",
    CustomerServiceScreen: "customer-service",
    EpisodeChatScreen: {
      path: "episode-chat/:characterId/:chatId?",
      parse: { chatId: dropNull, funnelId },
    },
    EventScreen: "event/:path",
    FeedDetailScreen: "feed/:feedId",
    FollowingCreatorCharacterDetailScreen: "following-creator-characters",
    FollowingCreatorDetailScreen: { path: "following-creator/:filter?", parse: { filter: dropNull } },
    HashTagBlockScreen: "hashtag-block",
    LikedContentsScreen: {
      path: "liked/:filter?",
      parse: { filter: dropNull, initialTabKey: dropNull },
    },
    MyInfoScreen: "my-info",
    PartyChatInvitationScreen: "party-chat/:partyChatId",
    PartyChatScreen: { path: "party-chat-room/:userPartyChatId", parse: { funnelId } },
    PassVerificationScreen: "pass-verification",
    PersonalizedRecommendationDetailScreen: {
      path: "recommendations/:filter?",
      parse: { filter: dropNull },
    },
    PersonalizedSettingsScreen: "personalized-settings",
    ReferralScreen: { path: "referral", parse: { refCode: dropNull } },
    SearchScreen: "search/:query?",
    SettingScreen: "settings",
    StoryInfoScreen: {
      path: "info/:characterId/:initialTabKey?",
      parse: { initialTabKey: dropNull, funnelId },
    },
    StorySeriesDetailScreen: "story-series/:seriesId",
    MegaTalkHistoryScreen: {
      path: "mega-talk-history/:initialTabKey?",
      parse: { initialTabKey: dropNull },
    },
    MegaTalkScreen: { path: "mega-talk/:initialTabKey?", parse: { initialTabKey: dropNull } },
    TrendingCharacterCurationDetailScreen: "character-trending/:type",
    TrendingCurationDetailScreen: { path: "trending/:type/:filter?", parse: { filter: dropNull } },
    UserProfileEditScreen: "user/:zorliUid/edit",
    UserProfileScreen: { path: "user/:zorliUid/:initialTabKey?", parse: { initialTabKey: dropNull } },
    WelcomeMissionScreen: "welcome-mission",
  },
};

/**
 * Has no trailing slash, so that each caller decides: the share and main hosts get one below, the
 * tracking hosts don't. A path cut from a tracking URL therefore still begins with `/`, which
 * `getStateFromPath` strips.
 */
const getWebUrls = (host: string) => [`https://${host}`, `http://${host}`];

/** URLs with these prefixes open the app. The rest is the path. */
export const linkPrefixes = [
  ...[ENV.SHARE_HOST, ENV.MAIN_HOST].flatMap(getWebUrls).map((url) => `${url}/`),
  "zorlicharacter://",
  "widget://",
  ...ENV.TRACKING_HOSTS.flatMap(getWebUrls),
];

export function getLinkPath(url: string): string | undefined {
  // Only the URL is lowercased for the comparison, so the prefixes themselves must be lower case
  // to match.
  const prefix = linkPrefixes.find((each) => url.toLowerCase().startsWith(each));
  return prefix && url.slice(prefix.length);
}

/** Links to these screens work for guests. All others open the login screen first. */
export const guestRoutes = [
  "LoginScreen",
  "SSOScreen",
  "HomeScreen",
  "MyProfileScreen",
  "StoryInfoScreen",
  "CharacterInfoScreen",
  "CreatorScreen",
  "SearchScreen",
  "ARPGGameInfoScreen",
  "UserProfileScreen",
  "FeedDetailScreen",
  "StorySeriesDetailScreen",
  "AnnouncementListScreen",
  "AnnouncementScreen",
  "CustomerServiceScreen",
  "GuestChatRoomScreen",
  "CharacterChatSettingScreen",
  "PartyChatInvitationScreen",
  "ReferralScreen",
  "ChatRoomListScreen",
  "PartyChatLobbyScreen",
  "MyContentScreen",
  "PersonalizedRecommendationDetailScreen",
  "TrendingCharacterCurationDetailScreen",
  "TrendingCurationDetailScreen",
  "TavioOriginalDetailScreen",
] as const satisfies (RootRouteName | TabRouteName)[];
