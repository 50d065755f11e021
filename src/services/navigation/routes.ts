/*
 * Gives the compiler the params of the app's screens. The types disappear at runtime; the two name
 * lists at the end remain. Signed-in and guest screens are declared apart and joined in
 * `AppParamList`, from which the route names and `RootRoute` derive, so a renamed screen shows up
 * as a type error where its name is used. A screen whose params include `undefined` can be opened
 * without any. Callbacks and whole records also travel as params, and a callback can't come from a
 * link's text.
 */
import type { NavigatorScreenParams, RouteProp } from "@react-navigation/native";
import type { ARPGCharacterData } from "@/features/arpg/records/game";
import type { CharacterChat } from "@/features/characterChat/records";
import type { ChatDefaultSetting, ChatModel, MaxOutputSetting, UserNote } from "@/features/chat/records";
import type { ChatProfileData } from "@/features/chatProfiles/records";
import type { EndingRarity, EndingStat } from "@/features/collectedEndings/records";
import type { CommentTargetType } from "@/features/comments/records";
import type { Character, Genre, StartingSet, Story } from "@/features/content/records";
import type { HomeSectionQuery } from "@/features/home/records";
import type { BuilderConfig, ModerationInfo, MyContentItem } from "@/features/myContent/records";
import type { PartyChatCharacterSortType, PartyChatReport } from "@/features/partyChat/records";
import type { SeriesEditStorySummary } from "@/features/series/records";
import type { ChatSummaryPosition, ChatSummaryV2 } from "@/features/storyChat/records";
import type { VerificationResult } from "@/features/verification/records";
import type { ContentCategory } from "@/lib/contentCategory";
import type { ImageSet } from "@/lib/ImageSet";

type TrendingType = "creator" | "non-creator";
type OnboardingSecondParams = { profileNickname: string; chatNickname: string; profileImageUrl: string };
/**
 * The onboarding steps pass their answers forward: the third screen receives the names and image
 * of the second, plus the birth date and gender.
 */
type OnboardingThirdParams = OnboardingSecondParams & {
  birth: { year: string; month: string; day: string };
  gender: "f" | "m" | "none";
};

/** The story or character of a settings screen. */
type CharacterReference = { characterId: string; characterName: string };

/** Story properties for analytics events. */
type StoryFacts = Partial<
  Record<
    | "characterId"
    | "characterName"
    | "characterCategory"
    | "characterGenre"
    | "characterTarget"
    | "creatorId"
    | "creatorName"
    | "promptCategory"
    | "visibility",
    string
  >
>;

/**
 * Merged into the params of the V2 summary form, which therefore can't be opened without the
 * filter and order of a list.
 */
type SummaryList = { filter: "all" | "createdByUser"; orderBy: "newest" | "oldest" };

/**
 * No field requires another, so the compiler accepts "edit" without a `seriesId`. Code that reads
 * these params has to narrow them itself.
 */
type SeriesEditParams = {
  mode?: "create" | "edit";
  seriesId?: string;
  initialStories?: SeriesEditStorySummary[];
  initialStoryIds?: string[];
  initialForce?: boolean;
  seedName?: string;
  seedDescription?: string;
  /**
   * Null and a missing value are different inputs here, for both images.
   */
  seedProfileImage?: ImageSet | null;
  seedPortraitImage?: ImageSet | null;
};

/**
 * Common to the card list and the four builder steps, so the game's id is passed on from step to
 * step.
 */
type ARPGBuilderParams = { gameId: string; funnelId?: string };

/**
 * `openScreen` keeps a record with exactly these keys. A tab added here must be added there too,
 * or it doesn't compile.
 */
export type BottomTabParamList = {
  HomeScreen: { name?: string } | undefined;
  ChatRoomListScreen: undefined;
  PartyChatLobbyScreen: undefined;
  MyContentScreen: undefined;
  MyProfileScreen: undefined;
};

/**
 * Screens for signed-in users with their params. `characterId` is a story's id in the routes of stories. `funnelId` is
 * the id of the impression that led to the screen.
 */
export type RootStackParamList = {
  /**
   * A tab is opened through this route, for example with { screen: "HomeScreen", params: { name:
   * "x" } }. Without params the action names no tab.
   */
  BottomTabNavigator: NavigatorScreenParams<BottomTabParamList> | undefined;
  CreatorScreen: undefined;
  UnregisterScreen: undefined;
  /**
   * Both the callback and the whole params object may be missing, unlike in
   * AttendanceAuthorizationScreen, where the callback is required.
   */
  PassVerificationScreen:
    | { onVerificationComplete?: (result: VerificationResult) => void; type?: string }
    | undefined;
  WebviewScreen: { url: string; title?: string; withChannelTalk?: boolean };
  /**
   * Takes a path, whereas WebviewScreen takes a complete URL.
   */
  EventScreen: { path: string };
  ImageViewerScreen: { imageUrl: string };
  EpisodeChatSettingScreen: {
    baseSetId: string;
    storyId?: string;
    characterInfo?: CharacterReference;
    chatId?: string;
  };
  /**
   * `createGetScreenId` identifies this screen by `characterId` and `chatId` alone. Ids "7" and
   * "12" give "7,12", and a missing `chatId` gives "7,". A different `baseSetId` or `funnelId`
   * therefore doesn't make it another screen.
   */
  EpisodeChatScreen: {
    characterId: string;
    chatId?: string;
    baseSetId?: string;
    funnelId?: string;
    chatProfileId?: string;
    isFromOnboardingRecommendation?: boolean;
  };
  EpisodeChatHistorySummaryV1Screen: {
    chatId: string;
    characterInfo: CharacterReference;
    isSummaryUpdated?: boolean;
  };
  /**
   * Takes the id and name as separate fields, so the `characterInfo` object of the V1 list has to
   * be unpacked.
   */
  EpisodeChatHistorySummaryV1EditScreen: {
    chatId: string;
    characterId: string;
    characterName: string;
    summary: string;
  };
  /**
   * Carries no name, unlike the V1 screen.
   */
  EpisodeChatHistorySummaryV2Screen: { chatId: string; characterId: string; isSummaryUpdated?: boolean };
  /**
   * The type allows `position` and `summary` together, or neither, so the form can't rely on one
   * of them being set.
   */
  EpisodeChatHistorySummaryV2FormScreen: {
    chatId: string;
    characterId: string;
    /** Only when adding a memory next to another one. */
    position?: ChatSummaryPosition;
    /** The memory to edit. */
    summary?: ChatSummaryV2;
  } & SummaryList;
  EpisodeChatStartingSetScreen: {
    characterId: string;
    currentBaseSetId: string;
    /**
     * Complete sets travel in the params. The screen keeps what it was given until its params are
     * set again.
     */
    startingSets: StartingSet[];
    chatProfileId?: string;
  };
  ChatProfileSettingScreen:
    | {
        isChatRoomBound?: boolean;
        chatProfileId?: string;
        /**
         * The `unknown` result admits plain and async callbacks alike.
         */
        onUpdateChatProfile?: (chatProfile: ChatProfileData) => unknown;
      }
    | undefined;
  CharacterChatProfileScreen:
    | { isChatRoomBound?: boolean; chatId?: string; chatProfileId?: string }
    | undefined;
  ChatProfileFormScreen:
    | { chatProfile?: ChatProfileData; from?: "character"; isChatRoomBound?: boolean }
    | undefined;
  UserNoteSettingScreen: {
    /**
     * May be null as well as missing, so test for both before reading the note.
     */
    userNote?: UserNote | null;
    eventProperties?: Record<string, unknown>;
    /** If it returns a promise, the form is disabled until it settles. */
    onUpdateUserNote: (change: { userNote: UserNote; onSuccessCallback: () => void }) => unknown;
  };
  ChatImageLibraryScreen: {
    type: ContentCategory;
    characterId: string;
    chatId: string;
    snapshotId: string;
    /**
     * Needs just the id and name, so full starting sets can be passed as they are.
     */
    startingSets: { id: string; name: string }[];
    isAdult: boolean;
  };
  ShortcutEditScreen: { id?: string; source?: string } | undefined;
  ShortcutListScreen: undefined;
  ShortcutHubScreen: undefined;
  ShortcutReadOnlyScreen: { id: string };
  /**
   * Identified by `characterId` and `chatId`, like EpisodeChatScreen. The callback and the other
   * params play no part in that.
   */
  CharacterChatScreen: {
    characterId: string;
    chatId?: string;
    funnelId?: string;
    chatProfileId?: string;
    /** Receives the changed fields after saving. */
    onChatChanged?: (change: Partial<CharacterChat>) => void;
  };
  CharacterChatSettingScreen: { characterId: string; chatId?: string };
  CharacterChatHistorySummaryScreen: {
    chatId: string;
    /**
     * The fields are `id` and `name` here, not those of `CharacterReference`, so the two objects
     * aren't interchangeable.
     */
    character: { id: string; name: string };
    isSummaryUpdated?: boolean;
  };
  PartyChatInvitationScreen: { partyChatId: string; serviceDetail?: string };
  /**
   * The same name is a tab. `openScreen` looks among the tabs first, so it opens the tab and not
   * this root route.
   */
  PartyChatLobbyScreen: undefined;
  PartyChatVerticalQueryListScreen: { title: string; initialSelectedSortType: PartyChatCharacterSortType };
  PartyChatNowVerticalListScreen: { title: string; initialSelectedGenres?: Genre[] };
  PartyChatManagerFormScreen: { characterId: string; baseSetId?: string; funnelId?: string };
  PartyChatRSVPScreen: { partyChatId: string; funnelId?: string };
  PartyChatUserFormScreen: { partyChatId: string; userPartyChatId?: string };
  /**
   * Identified by `userPartyChatId`, not by `partyChatId`. The settings screen below needs both
   * ids, so they must not be swapped.
   */
  PartyChatScreen: { userPartyChatId: string; funnelId?: string };
  PartyChatSettingScreen: { partyChatId: string; userPartyChatId: string };
  PartyChatRoomEditListScreen: undefined;
  PlayGuideScreen: { playGuide: string };
  PersonalizedRecommendationDetailScreen: { filter?: string } | undefined;
  /** Undefined if a link opened the screen. */
  AdultRankingDetailScreen: { filterList: HomeSectionQuery[]; defaultFilter?: HomeSectionQuery } | undefined;
  FollowingCreatorDetailScreen: { filter?: string } | undefined;
  FollowingCreatorCharacterDetailScreen: undefined;
  TavioOriginalDetailScreen: undefined;
  TrendingCurationDetailScreen: { type?: TrendingType; filter?: string } | undefined;
  TrendingCharacterCurationDetailScreen: { type?: TrendingType } | undefined;
  /**
   * `openAbove` compares `characterId` with that of the last open screen of this name. If they
   * differ, the new page is pushed above it instead of replacing its params. Renaming this param
   * means changing the table there as well.
   */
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
    /**
     * One tag or a list of them, so reading code must handle both forms.
     */
    setTag?: string | string[];
    setType?: string;
  };
  /**
   * Follows the same `openAbove` rule as StoryInfoScreen, again by `characterId`.
   */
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
  StorySeriesEditScreen: SeriesEditParams | undefined;
  StorySeriesOrderScreen: { pickerKey: string; storyIds: string[] };
  /**
   * `mode` is always required, while `submitTo` has "edit" as its single value and is otherwise
   * left out.
   */
  StorySeriesStoryPickerScreen: {
    mode: "single-cover" | "multi-add" | "create-seed";
    seriesId?: string;
    initialSelectedIds?: string[];
    lockedStoryIds?: string[];
    submitTo?: "edit";
  };
  MySubscribedStorySeriesScreen: undefined;
  ChatRoomEditListScreen: undefined;
  FolderDetailScreen: { folderId: string; folderName: string; funnelId?: string };
  FolderFullViewScreen: undefined;
  CharacterChatRoomEditListScreen: undefined;
  SearchScreen:
    | { query?: string; entryPoint?: string; initialTabKey?: string; searchId?: string }
    | undefined;
  ChatCollectedEndingsScreen: { snapshotId: string; storyId: string; storyName: string };
  /** Shows the ending with `endingId`, or all custom cards of the snapshot. */
  ChatCollectedEpiloguesScreen: {
    snapshotId: string;
    storyId: string;
    storyName: string;
    endingId?: string;
    endingName: string;
    hint?: string;
    isCollected: boolean;
    isLegacy?: boolean;
    rarity?: EndingRarity;
    rarityImageUrl?: string;
    blurImageUrl?: string;
    initialIndex?: number;
    sortOrder?: "newest" | "oldest";
  };
  /**
   * The callback is required, so a link's text alone can't supply these params.
   */
  EpisodeChatCustomEndingCardScreen: {
    storyId: string;
    storyName: string;
    snapshotId: string;
    baseSetId: string;
    endingId: string;
    epilogueId: string;
    title: string;
    content: string;
    imageUrl?: string;
    blurredImageUrl?: string;
    rankImageUrl?: string;
    rarity?: EndingRarity;
    rarityImageUrl?: string;
    stats?: EndingStat[];
    onCustomEndingCardRequested: () => void;
  };
  /**
   * Another `feedId` opens a second page above the open one, through the same table in
   * `openAbove`.
   */
  FeedDetailScreen: { feedId: string };
  FeedEditScreen: { feedId?: string; content?: string } | undefined;
  /**
   * `targetId` has a meaning only together with `targetType`, so change them as a pair.
   */
  CommentReplyScreen: { targetType: CommentTargetType; targetId: string; commentId: string };
  ReportEpisodeChatScreen: { character: Story };
  ReportCharacterChatScreen: { character: Character };
  /**
   * Asks for an id and, if known, the moderation status. A caller can pass any larger record that
   * has these fields.
   */
  RequestReleaseCharacterScreen: {
    character: { _id: string; blockedInfo?: Pick<ModerationInfo, "moderationStatus"> };
  };
  ReportPartyChatScreen: {
    /**
     * Taken from the report record, so a new report type is accepted here without an edit.
     */
    kind: PartyChatReport["type"];
    partyChatId: string;
    characterId: string;
    targetUserId?: string;
    serviceDetail: string;
  };
  RequestReleaseContentScreen: { content: MyContentItem };
  LikedContentsScreen: { filter?: string; initialTabKey?: string } | undefined;
  BlockCenterScreen: { initialTabKey?: string } | undefined;
  UserProfileScreen: { zorliUid: string; initialTabKey?: string };
  UserProfileEditScreen: { zorliUid: string };
  /**
   * Limited to two keys and required, while `initialTabKey` is a free, optional string on the
   * other screens.
   */
  FollowListScreen: { initialTabKey: "follower" | "following"; name: string };
  HashTagBlockScreen: undefined;
  CharacterBuilderScreen: { config: BuilderConfig };
  TavioOriginalSubmissionScreen: { config: { content: MyContentItem } };
  MegaTalkScreen: { from?: string; initialTabKey?: string } | undefined;
  MegaTalkHistoryScreen: { initialTabKey?: string } | undefined;
  TavioStoreScreen: undefined;
  OnboardingFirstScreen: undefined;
  OnboardingSecondScreen: OnboardingSecondParams;
  OnboardingThirdScreen: OnboardingThirdParams;
  /**
   * The result is returned through this callback, so it can't be omitted.
   */
  AttendanceAuthorizationScreen: { onVerificationComplete: (result: VerificationResult) => void };
  WelcomeMissionScreen: undefined;
  WelcomeMissionClearScreen: { pebbitQuantity: number; pebbitExpiredAt: string };
  AssignmentScreen: undefined;
  ReferralScreen: { refCode?: string } | undefined;
  /**
   * Both fields are optional but the object isn't: without values, pass {}.
   */
  OnboardingCharacterRecommendationScreen: { welcomePebbits?: number; expiredAt?: string };
  ChatDefaultSettingScreen: undefined;
  /** Null is the mode that the creator recommends. */
  ChatDefaultModeScreen: {
    /**
     * `Omit` has to remove the original `_id` first. Intersecting string with string | null would
     * leave string, and the null entry would be rejected.
     */
    chatModels: (Omit<ChatModel, "_id"> & { _id: string | null })[];
    /**
     * Null selects the recommended mode; undefined means that no current mode was passed.
     */
    currentChatModelId?: string | null;
    /**
     * Must return a promise, unlike the update callbacks typed as `unknown`.
     */
    onUpdate: (chatModelId: string | null) => Promise<unknown>;
  };
  PersonalizedSettingsScreen: undefined;
  ContentPreferenceSettingScreen: { entryPoint: string } | undefined;
  MyInfoScreen: undefined;
  SettingScreen: undefined;
  AlarmScreen: undefined;
  AlarmSettingScreen: undefined;
  DetailAlarmSettingScreen: { key: string };
  AnnouncementListScreen: undefined;
  AnnouncementScreen: { id: string };
  CustomerServiceScreen: undefined;
  UserVoiceScreen: undefined;
  /**
   * `storyInfo` may be partly filled or absent, since `StoryFacts` makes its fields optional.
   */
  FontSettingScreen: { serviceDetail: string; storyInfo?: StoryFacts };
  ThemeSettingScreen: undefined;
  MaxOutputSettingScreen: {
    maxOutputSettings: MaxOutputSetting[];
    maxOutputPreference?: ChatDefaultSetting["maxOutputPreference"];
    /** If it returns a promise, the form is disabled until it settles. */
    onUpdateMaxOutputSetting: (
      change: Pick<ChatDefaultSetting, "maxOutputPreference" | "maxOutputSettings"> & {
        /**
         * Handed to the caller's function, which decides when the save has succeeded and calls it.
         */
        onSuccessCallback: () => void;
      },
    ) => unknown;
    chatId?: string;
    characterInfo?: CharacterReference;
  };
  ImageGenerationScreen: undefined;
  ARPGCharacterCardListScreen: ARPGBuilderParams;
  /**
   * The builder steps collect answers in their params: the second step requires the name, the
   * third adds `brood` and `classCategory`, and the fourth adds an optional `concept`. A new
   * required answer has to be passed through the later steps too.
   */
  ARPGCharacterBuilderFirstScreen: ARPGBuilderParams & { initialName?: string };
  ARPGCharacterBuilderSecondScreen: ARPGBuilderParams & { name: string };
  ARPGCharacterBuilderThirdScreen: ARPGBuilderParams & { name: string; brood: string; classCategory: string };
  ARPGCharacterBuilderFourthScreen: ARPGBuilderParams & {
    name: string;
    brood: string;
    classCategory: string;
    concept?: string;
  };
  ARPGRankingScreen: { gameId: string; myCharacterCardId: string; rankingUpdatedTypes: ("turn" | "stat")[] };
  ARPGGameInfoScreen: { funnelId?: string } | undefined;
  /**
   * `mode` separates the two shapes. "create" brings the character's data and may lack a card id;
   * "view" requires `gameId` and `cardId`. Check `mode` before reading fields that exist on one
   * side only.
   */
  ARPGCharacterSheetScreen:
    | {
        mode: "create";
        characterData: ARPGCharacterData;
        /** Set after the card was created. */
        cardId?: string;
        funnelId?: string;
      }
    | { mode: "view"; gameId: string; cardId: string; funnelId?: string; initialTabKey?: string };
  ARPGGameScreen: { gameId: string; cardId: string; funnelId?: string };
  /** `entry` is the selected example, for the browser's URL. */
  StorybookScreen: { entry?: string } | undefined;
  AlarmNudgeDebugScreen: undefined;
  InViewTestScreen: undefined;
  TavioOriginalTestScreen: undefined;
};

/** Screens that only exist for guests. */
type GuestOnlyParamList = {
  LoginScreen: undefined;
  SSOScreen: { initialUrl?: string } | undefined;
  GuestChatRoomScreen: { characterId: string; funnelId?: string };
  /**
   * Identified by `characterId` alone, so another `baseSetId` for the same story returns to the
   * screen already in the stack.
   */
  GuestEpisodeChatRoomScreen: { characterId: string; funnelId?: string; baseSetId?: string };
};

/**
 * The two lists share no names, so the intersection simply joins them.
 */
export type AppParamList = RootStackParamList & GuestOnlyParamList;
/**
 * Covers root routes. HomeScreen, for example, exists only as a tab and isn't a valid name here.
 */
export type RootRouteName = keyof AppParamList;
export type TabRouteName = keyof BottomTabParamList;
export type RootRoute<Name extends RootRouteName> = RouteProp<AppParamList, Name>;

/**
 * `satisfies` rejects unknown names while `as const` keeps the exact ones. It doesn't demand
 * completeness: a new screen stays out of this list until someone adds it.
 */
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

/**
 * These four names also appear in `GUEST_ROUTES`, so a new guest-only screen belongs in both
 * lists. The narrower `satisfies` refuses a screen declared for signed-in users.
 */
export const GUEST_ONLY_ROUTES = [
  "LoginScreen",
  "SSOScreen",
  "GuestChatRoomScreen",
  "GuestEpisodeChatRoomScreen",
] as const satisfies (keyof GuestOnlyParamList)[];
