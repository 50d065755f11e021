/*
 * Ties each route name of the app's stacks to the component that draws it, with every screen but
 * the tab bar behind a loader. The stacks in stacks.tsx register these components by name, and the
 * preloading there and in preloadFirstScreen.ts calls `preload` on the same objects, so the
 * navigator draws the very screen whose code was asked for. The tab bar is imported outright, and
 * the screens inside it are reached through `tabs`. Two loaders start other work as well: one asks
 * for the story font, the other for the code of a later screen.
 */
import type { ComponentType } from "react";
import { type LazyScreen, lazyScreen } from "@/components/common/errors/lazyScreen";
import { resolveNovelFontFamily } from "@/components/common/markdown/novelFonts";
import { useNovelFontSettingStore } from "@/features/settings/storyAppearance";
import type { AppParamList } from "@/services/navigation/routes";
import { BottomTabNavigation } from "./BottomTabNavigation";

/**
 * Mapped over the keys of `AppParamList`, so the compiler keeps routes and screens in step: a
 * route added there without a row here fails to compile, and so does a row whose name is no route.
 * `Exclude` takes the tab bar out of the record and the intersection puts it back with a type of
 * its own. Every other name yields a `LazyScreen`, which has `preload`. That is what lets
 * `getFirstScreen` cast a linked name, known only as a string, to a single key such as
 * "FeedDetailScreen" and still call `preload` on the result.
 */
type Screens = Record<Exclude<keyof AppParamList, "BottomTabNavigator">, LazyScreen> & {
  /**
   * A plain `ComponentType` has no `preload`, so the compiler rejects that call on the tab bar.
   * Its code arrives with this module through the static import above, which leaves nothing to
   * fetch later. Code that wants to load what a tab shows goes through `tabs` instead, as
   * `tabs[0]?.component` does in `getFirstScreen`. Indexing `screens` with any `keyof
   * AppParamList` gives a union of both types, so this name has to be ruled out before preloading.
   */
  BottomTabNavigator: ComponentType;
};

/**
 * The tab bar must stay the first row. stacks.tsx builds the signed-in stack from
 * `Object.keys(screens)`, which keeps the order written here, and React Navigation starts on the
 * first registered screen when no initial route is given. Each loader is a function, so its import
 * waits until `lazyScreen` calls it, and each path is a literal, because bundlers find the code to
 * split off by reading it. `lazyScreen` is called here once per row, outside any component: a
 * component created anew during a render would make React remount the screen and lose its state.
 */
export const screens: Screens = {
  BottomTabNavigator: BottomTabNavigation,
  CreatorScreen: lazyScreen(() => import("@/screens/CreatorScreen/CreatorScreen")),
  UnregisterScreen: lazyScreen(() => import("@/screens/UnregisterScreen/UnregisterScreen")),
  PassVerificationScreen: lazyScreen(() => import("@/screens/PassVerificationScreen/PassVerificationScreen")),
  WebviewScreen: lazyScreen(() => import("@/screens/WebviewScreen/WebviewScreen")),
  EventScreen: lazyScreen(() => import("@/screens/EventScreen/EventScreen")),
  ImageViewerScreen: lazyScreen(() => import("@/screens/ImageViewerScreen/ImageViewerScreen")),
  EpisodeChatSettingScreen: lazyScreen(
    () => import("@/screens/EpisodeChatSettingScreen/EpisodeChatSettingScreen"),
  ),
  EpisodeChatScreen: lazyScreen(async () => {
    // Load the story font in parallel, because loading it later would change the layout.
    resolveNovelFontFamily(useNovelFontSettingStore.getState().novelFontFamily, "regular");
    // `./chatRooms` offers its screens as named exports, while a loader has to yield an object
    // with the component under `default`, so the one needed is wrapped here.
    // GuestEpisodeChatRoomScreen below takes its component from the same module, which is
    // evaluated once, so whichever of the two is opened second finds it loaded. The font call has
    // to stay above this `await`: placed after it, the font would be asked for only once the code
    // had arrived. Nothing waits for that call's result, and the font setting is read when the
    // loader runs, not when this map is built.
    return { default: (await import("./chatRooms")).EpisodeChatScreen };
  }),
  EpisodeChatHistorySummaryV1Screen: lazyScreen(
    () => import("@/screens/EpisodeChatHistorySummaryV1Screen/EpisodeChatHistorySummaryV1Screen"),
  ),
  EpisodeChatHistorySummaryV1EditScreen: lazyScreen(
    () => import("@/screens/EpisodeChatHistorySummaryV1EditScreen/EpisodeChatHistorySummaryV1EditScreen"),
  ),
  EpisodeChatHistorySummaryV2Screen: lazyScreen(
    () => import("@/screens/EpisodeChatHistorySummaryV2Screen/EpisodeChatHistorySummaryV2Screen"),
  ),
  EpisodeChatHistorySummaryV2FormScreen: lazyScreen(
    () => import("@/screens/EpisodeChatHistorySummaryV2FormScreen/EpisodeChatHistorySummaryV2FormScreen"),
  ),
  EpisodeChatStartingSetScreen: lazyScreen(
    () => import("@/screens/EpisodeChatStartingSetScreen/EpisodeChatStartingSetScreen"),
  ),
  ChatProfileSettingScreen: lazyScreen(
    () => import("@/screens/ChatProfileSettingScreen/ChatProfileSettingScreen"),
  ),
  CharacterChatProfileScreen: lazyScreen(
    () => import("@/screens/CharacterChatProfileScreen/CharacterChatProfileScreen"),
  ),
  ChatProfileFormScreen: lazyScreen(() => import("@/screens/ChatProfileFormScreen/ChatProfileFormScreen")),
  UserNoteSettingScreen: lazyScreen(() => import("@/screens/UserNoteSettingScreen/UserNoteSettingScreen")),
  ChatImageLibraryScreen: lazyScreen(() => import("@/screens/ChatImageLibraryScreen/ChatImageLibraryScreen")),
  ShortcutEditScreen: lazyScreen(() => import("@/screens/ShortcutEditScreen/ShortcutEditScreen")),
  ShortcutListScreen: lazyScreen(() => import("@/screens/ShortcutListScreen/ShortcutListScreen")),
  ShortcutHubScreen: lazyScreen(() => import("@/screens/ShortcutHubScreen/ShortcutHubScreen")),
  ShortcutReadOnlyScreen: lazyScreen(() => import("@/screens/ShortcutReadOnlyScreen/ShortcutReadOnlyScreen")),
  CharacterChatSettingScreen: lazyScreen(
    () => import("@/screens/CharacterChatSettingScreen/CharacterChatSettingScreen"),
  ),
  CharacterChatScreen: lazyScreen(() => import("@/screens/CharacterChatScreen/CharacterChatScreen")),
  CharacterChatHistorySummaryScreen: lazyScreen(
    () => import("@/screens/CharacterChatHistorySummaryScreen/CharacterChatHistorySummaryScreen"),
  ),
  PartyChatInvitationScreen: lazyScreen(
    () => import("@/screens/PartyChatInvitationScreen/PartyChatInvitationScreen"),
  ),
  PartyChatLobbyScreen: lazyScreen(() => import("@/screens/PartyChatLobbyScreen/PartyChatLobbyScreen")),
  PartyChatVerticalQueryListScreen: lazyScreen(
    () => import("@/screens/PartyChatVerticalQueryListScreen/PartyChatVerticalQueryListScreen"),
  ),
  PartyChatNowVerticalListScreen: lazyScreen(
    () => import("@/screens/PartyChatNowVerticalListScreen/PartyChatNowVerticalListScreen"),
  ),
  PartyChatManagerFormScreen: lazyScreen(
    () => import("@/screens/PartyChatManagerFormScreen/PartyChatManagerFormScreen"),
  ),
  PartyChatRSVPScreen: lazyScreen(() => import("@/screens/PartyChatRSVPScreen/PartyChatRSVPScreen")),
  PartyChatUserFormScreen: lazyScreen(
    () => import("@/screens/PartyChatUserFormScreen/PartyChatUserFormScreen"),
  ),
  PartyChatScreen: lazyScreen(() => import("@/screens/PartyChatScreen/PartyChatScreen")),
  PartyChatSettingScreen: lazyScreen(() => import("@/screens/PartyChatSettingScreen/PartyChatSettingScreen")),
  PartyChatRoomEditListScreen: lazyScreen(
    () => import("@/screens/PartyChatRoomEditListScreen/PartyChatRoomEditListScreen"),
  ),
  PlayGuideScreen: lazyScreen(() => import("@/screens/PlayGuideScreen/PlayGuideScreen")),
  PersonalizedRecommendationDetailScreen: lazyScreen(
    () => import("@/screens/PersonalizedRecommendationDetailScreen/PersonalizedRecommendationDetailScreen"),
  ),
  AdultRankingDetailScreen: lazyScreen(
    () => import("@/screens/AdultRankingDetailScreen/AdultRankingDetailScreen"),
  ),
  FollowingCreatorDetailScreen: lazyScreen(
    () => import("@/screens/FollowingCreatorDetailScreen/FollowingCreatorDetailScreen"),
  ),
  FollowingCreatorCharacterDetailScreen: lazyScreen(
    () => import("@/screens/FollowingCreatorCharacterDetailScreen/FollowingCreatorCharacterDetailScreen"),
  ),
  TavioOriginalDetailScreen: lazyScreen(
    () => import("@/screens/TavioOriginalDetailScreen/TavioOriginalDetailScreen"),
  ),
  TrendingCurationDetailScreen: lazyScreen(
    () => import("@/screens/TrendingCurationDetailScreen/TrendingCurationDetailScreen"),
  ),
  TrendingCharacterCurationDetailScreen: lazyScreen(
    () => import("@/screens/TrendingCharacterCurationDetailScreen/TrendingCharacterCurationDetailScreen"),
  ),
  StoryInfoScreen: lazyScreen(() => import("@/screens/StoryInfoScreen/StoryInfoScreen")),
  CharacterInfoScreen: lazyScreen(() => import("@/screens/CharacterInfoScreen/CharacterInfoScreen")),
  StorySeriesDetailScreen: lazyScreen(
    () => import("@/screens/StorySeriesDetailScreen/StorySeriesDetailScreen"),
  ),
  StorySeriesEditScreen: lazyScreen(() => import("@/screens/StorySeriesEditScreen/StorySeriesEditScreen")),
  StorySeriesOrderScreen: lazyScreen(() => import("@/screens/StorySeriesOrderScreen/StorySeriesOrderScreen")),
  StorySeriesStoryPickerScreen: lazyScreen(
    () => import("@/screens/StorySeriesStoryPickerScreen/StorySeriesStoryPickerScreen"),
  ),
  MySubscribedStorySeriesScreen: lazyScreen(
    () => import("@/screens/MySubscribedStorySeriesScreen/MySubscribedStorySeriesScreen"),
  ),
  ChatRoomEditListScreen: lazyScreen(() => import("@/screens/ChatRoomEditListScreen/ChatRoomEditListScreen")),
  FolderDetailScreen: lazyScreen(() => import("@/screens/FolderDetailScreen/FolderDetailScreen")),
  FolderFullViewScreen: lazyScreen(() => import("@/screens/FolderFullViewScreen/FolderFullViewScreen")),
  CharacterChatRoomEditListScreen: lazyScreen(
    () => import("@/screens/CharacterChatRoomEditListScreen/CharacterChatRoomEditListScreen"),
  ),
  SearchScreen: lazyScreen(() => import("@/screens/SearchScreen/SearchScreen")),
  ChatCollectedEndingsScreen: lazyScreen(
    () => import("@/screens/ChatCollectedEndingsScreen/ChatCollectedEndingsScreen"),
  ),
  ChatCollectedEpiloguesScreen: lazyScreen(
    () => import("@/screens/ChatCollectedEpiloguesScreen/ChatCollectedEpiloguesScreen"),
  ),
  EpisodeChatCustomEndingCardScreen: lazyScreen(
    () => import("@/screens/EpisodeChatCustomEndingCardScreen/EpisodeChatCustomEndingCardScreen"),
  ),
  FeedDetailScreen: lazyScreen(() => import("@/screens/FeedDetailScreen/FeedDetailScreen")),
  FeedEditScreen: lazyScreen(() => import("@/screens/FeedEditScreen/FeedEditScreen")),
  CommentReplyScreen: lazyScreen(() => import("@/screens/CommentReplyScreen/CommentReplyScreen")),
  ReportEpisodeChatScreen: lazyScreen(
    () => import("@/screens/ReportEpisodeChatScreen/ReportEpisodeChatScreen"),
  ),
  ReportCharacterChatScreen: lazyScreen(
    () => import("@/screens/ReportCharacterChatScreen/ReportCharacterChatScreen"),
  ),
  RequestReleaseCharacterScreen: lazyScreen(
    () => import("@/screens/RequestReleaseCharacterScreen/RequestReleaseCharacterScreen"),
  ),
  ReportPartyChatScreen: lazyScreen(() => import("@/screens/ReportPartyChatScreen/ReportPartyChatScreen")),
  RequestReleaseContentScreen: lazyScreen(
    () => import("@/screens/RequestReleaseContentScreen/RequestReleaseContentScreen"),
  ),
  LikedContentsScreen: lazyScreen(() => import("@/screens/LikedContentsScreen/LikedContentsScreen")),
  BlockCenterScreen: lazyScreen(() => import("@/screens/BlockCenterScreen/BlockCenterScreen")),
  UserProfileScreen: lazyScreen(() => import("@/screens/UserProfileScreen/UserProfileScreen")),
  UserProfileEditScreen: lazyScreen(() => import("@/screens/UserProfileEditScreen/UserProfileEditScreen")),
  FollowListScreen: lazyScreen(() => import("@/screens/FollowListScreen/FollowListScreen")),
  HashTagBlockScreen: lazyScreen(() => import("@/screens/HashTagBlockScreen/HashTagBlockScreen")),
  CharacterBuilderScreen: lazyScreen(() => import("@/screens/CharacterBuilderScreen/CharacterBuilderScreen")),
  TavioOriginalSubmissionScreen: lazyScreen(
    () => import("@/screens/TavioOriginalSubmissionScreen/TavioOriginalSubmissionScreen"),
  ),
  MegaTalkScreen: lazyScreen(() => import("@/screens/MegaTalkScreen/MegaTalkScreen")),
  MegaTalkHistoryScreen: lazyScreen(() => import("@/screens/MegaTalkHistoryScreen/MegaTalkHistoryScreen")),
  TavioStoreScreen: lazyScreen(() => import("@/screens/TavioStoreScreen/TavioStoreScreen")),
  OnboardingFirstScreen: lazyScreen(() => import("@/screens/OnboardingFirstScreen/OnboardingFirstScreen")),
  OnboardingSecondScreen: lazyScreen(() => import("@/screens/OnboardingSecondScreen/OnboardingSecondScreen")),
  OnboardingThirdScreen: lazyScreen(() => import("@/screens/OnboardingThirdScreen/OnboardingThirdScreen")),
  AttendanceAuthorizationScreen: lazyScreen(
    () => import("@/screens/AttendanceAuthorizationScreen/AttendanceAuthorizationScreen"),
  ),
  WelcomeMissionScreen: lazyScreen(() => import("@/screens/WelcomeMissionScreen/WelcomeMissionScreen")),
  WelcomeMissionClearScreen: lazyScreen(
    () => import("@/screens/WelcomeMissionClearScreen/WelcomeMissionClearScreen"),
  ),
  AssignmentScreen: lazyScreen(() => import("@/screens/AssignmentScreen/AssignmentScreen")),
  ReferralScreen: lazyScreen(() => import("@/screens/ReferralScreen/ReferralScreen")),
  OnboardingCharacterRecommendationScreen: lazyScreen(
    () => import("@/screens/OnboardingCharacterRecommendationScreen/OnboardingCharacterRecommendationScreen"),
  ),
  ChatDefaultSettingScreen: lazyScreen(
    () => import("@/screens/ChatDefaultSettingScreen/ChatDefaultSettingScreen"),
  ),
  ChatDefaultModeScreen: lazyScreen(() => import("@/screens/ChatDefaultModeScreen/ChatDefaultModeScreen")),
  PersonalizedSettingsScreen: lazyScreen(
    () => import("@/screens/PersonalizedSettingsScreen/PersonalizedSettingsScreen"),
  ),
  ContentPreferenceSettingScreen: lazyScreen(
    () => import("@/screens/ContentPreferenceSettingScreen/ContentPreferenceSettingScreen"),
  ),
  MyInfoScreen: lazyScreen(() => import("@/screens/MyInfoScreen/MyInfoScreen")),
  SettingScreen: lazyScreen(() => import("@/screens/SettingScreen/SettingScreen")),
  AlarmScreen: lazyScreen(() => import("@/screens/AlarmScreen/AlarmScreen")),
  AlarmSettingScreen: lazyScreen(() => import("@/screens/AlarmSettingScreen/AlarmSettingScreen")),
  DetailAlarmSettingScreen: lazyScreen(
    () => import("@/screens/DetailAlarmSettingScreen/DetailAlarmSettingScreen"),
  ),
  AnnouncementListScreen: lazyScreen(() => import("@/screens/AnnouncementListScreen/AnnouncementListScreen")),
  AnnouncementScreen: lazyScreen(() => import("@/screens/AnnouncementScreen/AnnouncementScreen")),
  CustomerServiceScreen: lazyScreen(() => import("@/screens/CustomerServiceScreen/CustomerServiceScreen")),
  UserVoiceScreen: lazyScreen(() => import("@/screens/UserVoiceScreen/UserVoiceScreen")),
  FontSettingScreen: lazyScreen(() => import("@/screens/FontSettingScreen/FontSettingScreen")),
  ThemeSettingScreen: lazyScreen(() => import("@/screens/ThemeSettingScreen/ThemeSettingScreen")),
  MaxOutputSettingScreen: lazyScreen(() => import("@/screens/MaxOutputSettingScreen/MaxOutputSettingScreen")),
  ImageGenerationScreen: lazyScreen(() => import("@/screens/ImageGenerationScreen/ImageGenerationScreen")),
  ARPGCharacterCardListScreen: lazyScreen(
    () => import("@/screens/ARPGCharacterCardListScreen/ARPGCharacterCardListScreen"),
  ),
  ARPGCharacterBuilderFirstScreen: lazyScreen(
    () => import("@/screens/ARPGCharacterBuilderFirstScreen/ARPGCharacterBuilderFirstScreen"),
  ),
  ARPGCharacterBuilderSecondScreen: lazyScreen(
    () => import("@/screens/ARPGCharacterBuilderSecondScreen/ARPGCharacterBuilderSecondScreen"),
  ),
  ARPGCharacterBuilderThirdScreen: lazyScreen(
    () => import("@/screens/ARPGCharacterBuilderThirdScreen/ARPGCharacterBuilderThirdScreen"),
  ),
  ARPGCharacterBuilderFourthScreen: lazyScreen(() => {
    // Preload the next screen for offline use.
    screens.ARPGCharacterSheetScreen.preload().catch(() => {});
    // Only this import decides whether the fourth screen loads. The sheet's load above is started
    // first but not awaited, so the two run side by side, and its empty `catch` keeps a failure
    // there from becoming an unhandled rejection. Naming `screens` inside its own initializer
    // works because the loader's body runs after the map is built, so it doesn't matter that the
    // sheet's row stands further down; read outside a function, it would throw a ReferenceError.
    // The braces make this `return` necessary: without it the loader would yield undefined instead
    // of a module.
    return import("@/screens/ARPGCharacterBuilderFourthScreen/ARPGCharacterBuilderFourthScreen");
  }),
  ARPGRankingScreen: lazyScreen(() => import("@/screens/ARPGRankingScreen/ARPGRankingScreen")),
  ARPGGameInfoScreen: lazyScreen(() => import("@/screens/ARPGGameInfoScreen/ARPGGameInfoScreen")),
  ARPGCharacterSheetScreen: lazyScreen(
    () => import("@/screens/ARPGCharacterSheetScreen/ARPGCharacterSheetScreen"),
  ),
  ARPGGameScreen: lazyScreen(() => import("@/screens/ARPGGameScreen/ARPGGameScreen")),
  StorybookScreen: lazyScreen(() => import("@/screens/StorybookScreen/StorybookScreen")),
  AlarmNudgeDebugScreen: lazyScreen(() => import("@/screens/AlarmNudgeDebugScreen/AlarmNudgeDebugScreen")),
  InViewTestScreen: lazyScreen(() => import("@/screens/InViewTestScreen/InViewTestScreen")),
  TavioOriginalTestScreen: lazyScreen(
    () => import("@/screens/TavioOriginalTestScreen/TavioOriginalTestScreen"),
  ),

  LoginScreen: lazyScreen(() => import("@/screens/LoginScreen/LoginScreen")),
  SSOScreen: lazyScreen(() => import("@/screens/SSOScreen/SSOScreen")),
  GuestChatRoomScreen: lazyScreen(() => import("@/screens/GuestChatRoomScreen/GuestChatRoomScreen")),
  GuestEpisodeChatRoomScreen: lazyScreen(async () => ({
    default: (await import("./chatRooms")).GuestEpisodeChatRoomScreen,
  })),
};
