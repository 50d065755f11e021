import type { NavigatorScreenParams, RouteProp } from "@react-navigation/native";

// biome-ignore lint/suspicious/noExplicitAny: each feature narrows its own callbacks
type Callback = (...args: any[]) => void;
type TrendingType = "creator" | "non-creator";
type OnboardingSecondParams = { profileNickname: string; chatNickname: string; profileImageUrl: string };

export type BottomTabParamList = {
  HomeScreen: { name?: string } | undefined;
  ChatRoomListScreen: undefined;
  PartyChatLobbyScreen: undefined;
  MyContentScreen: undefined;
  MyProfileScreen: undefined;
};

/**
 * The screens of a signed-in user and what each is given. `characterId` is a story's id in the routes of
 * stories and a character's in those of characters. `funnelId` is the impression that led to the screen.
 * A record typed `object` gets its type with its feature.
 */
export type RootStackParamList = {
  BottomTabNavigator: NavigatorScreenParams<BottomTabParamList> | undefined;
  CreatorScreen: undefined;
  UnregisterScreen: undefined;
  PassVerificationScreen: { onVerificationComplete?: Callback; type?: string } | undefined;
  WebviewScreen: { url: string; title?: string; withChannelTalk?: boolean };
  EventScreen: { path: string };
  ImageViewerScreen: { imageUrl: string };
  EpisodeChatSettingScreen: { baseSetId: string; storyId?: string; characterInfo?: object; chatId?: string };
  EpisodeChatScreen: {
    characterId: string;
    chatId?: string;
    baseSetId?: string;
    funnelId?: string;
    chatProfileId?: string;
    isFromOnboardingRecommendation?: boolean;
  };
  EpisodeChatHistorySummaryV1Screen: { chatId: string; characterInfo: object; isSummaryUpdated?: boolean };
  EpisodeChatHistorySummaryV1EditScreen: {
    chatId: string;
    characterId: string;
    characterName: string;
    summary: string;
  };
  EpisodeChatHistorySummaryV2Screen: { chatId: string; characterId: string; isSummaryUpdated?: boolean };
  EpisodeChatHistorySummaryV2FormScreen: {
    chatId: string;
    characterId: string;
    filter: string;
    orderBy: string;
    position: number;
    summary?: object;
  };
  EpisodeChatStartingSetScreen: {
    characterId: string;
    currentBaseSetId: string;
    startingSets: object[];
    chatProfileId?: string;
  };
  ChatProfileSettingScreen:
    | { isChatRoomBound?: boolean; chatProfileId?: string; onUpdateChatProfile?: Callback }
    | undefined;
  CharacterChatProfileScreen:
    | { isChatRoomBound?: boolean; chatId?: string; chatProfileId?: string }
    | undefined;
  ChatProfileFormScreen: { chatProfile?: object; from?: string; isChatRoomBound?: boolean } | undefined;
  UserNoteSettingScreen: object;
  ChatImageLibraryScreen: {
    type: string;
    characterId: string;
    chatId: string;
    snapshotId: string;
    startingSets: object[];
    isAdult: boolean;
  };
  ShortcutEditScreen: { id?: string; source?: string } | undefined;
  ShortcutListScreen: undefined;
  ShortcutHubScreen: undefined;
  ShortcutReadOnlyScreen: { id: string };
  CharacterChatScreen: {
    characterId: string;
    chatId?: string;
    funnelId?: string;
    chatProfileId?: string;
    onChatChanged?: Callback;
  };
  CharacterChatSettingScreen: { characterId: string; chatId?: string };
  CharacterChatHistorySummaryScreen: { chatId: string; character: object; isSummaryUpdated?: boolean };
  PartyChatInvitationScreen: { partyChatId: string; serviceDetail?: string };
  PartyChatLobbyScreen: undefined;
  PartyChatVerticalQueryListScreen: { title: string; initialSelectedSortType: string };
  PartyChatNowVerticalListScreen: { title: string; initialSelectedGenres: string[] };
  PartyChatManagerFormScreen: { characterId: string; baseSetId: string; funnelId?: string };
  PartyChatRSVPScreen: { partyChatId: string; funnelId?: string };
  PartyChatUserFormScreen: { partyChatId: string; userPartyChatId?: string };
  PartyChatScreen: { userPartyChatId: string; funnelId?: string };
  PartyChatSettingScreen: { partyChatId: string; userPartyChatId: string };
  PartyChatRoomEditListScreen: undefined;
  PlayGuideScreen: { playGuide: string };
  PersonalizedRecommendationDetailScreen: { filter?: string } | undefined;
  AdultRankingDetailScreen: { filterList: object[]; defaultFilter?: object };
  FollowingCreatorDetailScreen: { filter?: string } | undefined;
  FollowingCreatorCharacterDetailScreen: undefined;
  TavioOriginalDetailScreen: undefined;
  TrendingCurationDetailScreen: { type?: TrendingType; filter?: string } | undefined;
  TrendingCharacterCurationDetailScreen: { type?: TrendingType } | undefined;
  StoryInfoScreen: {
    characterId: string;
    funnelId?: string;
    initialTabKey?: string;
    baseSetId?: string;
    initialStartingSetId?: string;
    featureName?: string;
    filterName?: string;
    serviceDetail?: string;
    setName?: string;
    setTag?: string | string[];
    setType?: string;
  };
  CharacterInfoScreen: {
    characterId: string;
    funnelId?: string;
    initialTabKey?: string;
    filterName?: string;
    setName?: string;
    setTag?: string | string[];
    setType?: string;
  };
  StorySeriesDetailScreen: { seriesId: string; searchId?: string };
  StorySeriesEditScreen:
    | {
        mode?: string;
        seriesId?: string;
        initialStories?: object[];
        initialStoryIds?: string[];
        initialForce?: boolean;
        seedName?: string;
        seedDescription?: string;
        seedProfileImage?: string;
        seedPortraitImage?: string;
      }
    | undefined;
  StorySeriesOrderScreen: { pickerKey: string; storyIds: string[] };
  StorySeriesStoryPickerScreen: {
    mode: string;
    seriesId?: string;
    initialSelectedIds?: string[];
    lockedStoryIds?: string[];
    submitTo?: string;
  };
  MySubscribedStorySeriesScreen: undefined;
  ChatRoomEditListScreen: undefined;
  FolderDetailScreen: { folderId: string; folderName: string; funnelId?: string };
  FolderFullViewScreen: undefined;
  CharacterChatRoomEditListScreen: undefined;
  SearchScreen: { query?: string; entryPoint?: string; initialTabKey?: string } | undefined;
  ChatCollectedEndingsScreen: { snapshotId: string; storyId: string; storyName: string };
  ChatCollectedEpiloguesScreen: {
    snapshotId: string;
    storyId: string;
    storyName: string;
    endingName: string;
    rarity: string;
    rarityImageUrl: string;
    isCollected: boolean;
  } & (
    | { initialIndex: number; sortOrder: string }
    | { endingId: string; blurImageUrl: string; hint: string; isLegacy: boolean }
  );
  EpisodeChatCustomEndingCardScreen: {
    storyId: string;
    storyName: string;
    snapshotId: string;
    baseSetId: string;
    endingId: string;
    epilogueId: string;
    title: string;
    content: string;
    imageUrl: string;
    blurredImageUrl: string;
    rankImageUrl: string;
    rarity: string;
    rarityImageUrl: string;
    stats: object;
    onCustomEndingCardRequested: Callback;
  };
  FeedDetailScreen: { feedId: string };
  FeedEditScreen: { feedId?: string; content?: string } | undefined;
  CommentReplyScreen: object;
  ReportEpisodeChatScreen: { character: object };
  ReportCharacterChatScreen: { character: object };
  RequestReleaseCharacterScreen: { character: object };
  ReportPartyChatScreen: {
    kind: string;
    partyChatId: string;
    characterId: string;
    targetUserId: string;
    serviceDetail: string;
  };
  RequestReleaseContentScreen: { content: object };
  LikedContentsScreen: { filter?: string; initialTabKey?: string } | undefined;
  BlockCenterScreen: { initialTabKey?: string } | undefined;
  UserProfileScreen: { zorliUid: string; initialTabKey?: string };
  UserProfileEditScreen: { zorliUid: string };
  FollowListScreen: { initialTabKey: "follower" | "following"; name: string };
  HashTagBlockScreen: undefined;
  CharacterBuilderScreen: { config: object };
  TavioOriginalSubmissionScreen: { config: object };
  MegaTalkScreen: { from?: string; initialTabKey?: string } | undefined;
  MegaTalkHistoryScreen: { initialTabKey?: string } | undefined;
  TavioStoreScreen: undefined;
  OnboardingFirstScreen: undefined;
  OnboardingSecondScreen: OnboardingSecondParams;
  OnboardingThirdScreen: OnboardingSecondParams & { birth: string; gender: string };
  AttendanceAuthorizationScreen: { onVerificationComplete: Callback };
  WelcomeMissionScreen: undefined;
  WelcomeMissionClearScreen: { pebbitQuantity: number; pebbitExpiredAt: string };
  AssignmentScreen: undefined;
  ReferralScreen: { refCode?: string } | undefined;
  OnboardingCharacterRecommendationScreen: { welcomePebbits: number; expiredAt: string };
  ChatDefaultSettingScreen: undefined;
  ChatDefaultModeScreen: { chatModels: object[]; currentChatModelId: string; onUpdate: Callback };
  PersonalizedSettingsScreen: undefined;
  ContentPreferenceSettingScreen: { entryPoint: string };
  MyInfoScreen: undefined;
  SettingScreen: undefined;
  AlarmScreen: undefined;
  AlarmSettingScreen: undefined;
  DetailAlarmSettingScreen: { key: string };
  AnnouncementListScreen: undefined;
  AnnouncementScreen: { id: string };
  CustomerServiceScreen: undefined;
  UserVoiceScreen: undefined;
  FontSettingScreen: { serviceDetail: string; storyInfo: object };
  ThemeSettingScreen: undefined;
  MaxOutputSettingScreen: {
    maxOutputSettings: object;
    maxOutputPreference: object;
    onUpdateMaxOutputSetting: Callback;
    chatId?: string;
    characterInfo?: object;
  };
  ImageGenerationScreen: undefined;
  ARPGCharacterCardListScreen: { gameId: string; funnelId?: string };
  ARPGCharacterBuilderFirstScreen: { gameId: string; funnelId?: string; initialName?: string };
  ARPGCharacterBuilderSecondScreen: { gameId: string; name: string; funnelId?: string };
  ARPGCharacterBuilderThirdScreen: {
    gameId: string;
    name: string;
    brood: string;
    classCategory: string;
    funnelId?: string;
  };
  ARPGCharacterBuilderFourthScreen: {
    gameId: string;
    name: string;
    brood: string;
    classCategory: string;
    concept: string;
    funnelId?: string;
  };
  ARPGRankingScreen: { gameId: string; myCharacterCardId: string; rankingUpdatedTypes: string[] };
  ARPGGameInfoScreen: { funnelId?: string } | undefined;
  ARPGCharacterSheetScreen: { characterData: object; funnelId?: string; mode: "create" | "view" };
  ARPGGameScreen: { gameId: string; cardId: string; funnelId?: string };
  ComponentCatalogueScreen: undefined;
  AlarmNudgeDebugScreen: undefined;
  InViewTestScreen: undefined;
  TavioOriginalTestScreen: undefined;
};

/** Screens that only a guest meets. */
type GuestOnlyParamList = {
  LoginScreen: undefined;
  SSOScreen: { initialUrl?: string } | undefined;
  GuestChatRoomScreen: { characterId: string; funnelId?: string };
  GuestEpisodeChatRoomScreen: { characterId: string; funnelId?: string; baseSetId?: string };
};

export type AppParamList = RootStackParamList & GuestOnlyParamList;
export type RootRouteName = keyof AppParamList;
export type TabRouteName = keyof BottomTabParamList;
export type RootRoute<Name extends RootRouteName> = RouteProp<AppParamList, Name>;

export const GUEST_ROUTES = [
  "BottomTabNavigator",
  "LoginScreen",
  "SSOScreen",
  "StoryInfoScreen",
  "CharacterInfoScreen",
  "CreatorScreen",
  "SearchScreen",
  "ARPGGameInfoScreen",
  "AnnouncementListScreen",
  "AnnouncementScreen",
  "CustomerServiceScreen",
  "GuestChatRoomScreen",
  "GuestEpisodeChatRoomScreen",
  "CharacterChatSettingScreen",
  "EpisodeChatSettingScreen",
  "PartyChatInvitationScreen",
  "PartyChatNowVerticalListScreen",
  "ReferralScreen",
  "UserProfileScreen",
  "WelcomeMissionScreen",
  "CommentReplyScreen",
  "FeedDetailScreen",
  "StorySeriesDetailScreen",
  "PersonalizedRecommendationDetailScreen",
  "TrendingCharacterCurationDetailScreen",
  "TrendingCurationDetailScreen",
  "TavioOriginalDetailScreen",
] as const satisfies RootRouteName[];

export const GUEST_ONLY_ROUTES = [
  "LoginScreen",
  "SSOScreen",
  "GuestChatRoomScreen",
  "GuestEpisodeChatRoomScreen",
] as const satisfies (keyof GuestOnlyParamList)[];
