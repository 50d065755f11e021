/*
 * Collects the route areas of the backend in one array, so that whoever sets up the services needs
 * a single import. Each entry has the type `Area`: a function that is handed shared parts such as
 * the world and the services and registers its routes on them, as the image generation area does
 * with `gen` and `tavio`. Importing the modules registers none of the routes shown for image
 * generation; that happens when its function is called. Apart from gathering the functions, there
 * is no logic here.
 */
import type { Area } from "../core/createService";
import { operatorRoutes } from "../operator/routes";
import { accountRoutes } from "./accounts/routes";
import { alarmRoutes } from "./alarms/alarms";
import { announcementRoutes } from "./announcements";
import { assignmentRoutes } from "./assignments/routes";
import { attendanceRoutes } from "./attendance";
import { auditRoutes } from "./audits/routes";
import { blockRoutes } from "./blocks/routes";
import { builderRoutes } from "./builder/routes";
import { characterChatRoutes } from "./characterChat/routes";
import { chatFolderRoutes } from "./chatFolders/routes";
import { chatProfileRoutes } from "./chatProfiles/routes";
import { chatModelRoutes } from "./chats/chatModels";
import { collectionRoutes } from "./collections/routes";
import { commentRoutes } from "./comments/routes";
import { characterRoutes } from "./content/characterRoutes";
import { contentRoutes } from "./content/routes";
import { likedRoutes, userActionRoutes } from "./content/userActionRoutes";
import { customerChatRoutes } from "./customerChat";
import { deviceRoutes } from "./devices";
import { devToolRoutes } from "./devTools";
import { documentRoutes } from "./documents";
import { endingRoutes } from "./endings/routes";
import { externalServiceRoutes } from "./externalServices";
import { feedRoutes } from "./feeds/routes";
import { flagRoutes } from "./flags";
import { followRoutes } from "./follows";
import { gameRoutes } from "./game/routes";
import { googleRoutes } from "./google";
import { curationRoutes } from "./home/curationRoutes";
import { preferenceRoutes } from "./home/preferences";
import { homeRoutes } from "./home/routes";
import { imageGenerationRoutes } from "./imageGeneration/routes";
import { linkPreviewRoutes } from "./linkPreviews/routes";
import { missionRoutes } from "./missions/routes";
import { draftRoutes, myContentRoutes } from "./myContent/routes";
import { onboardingRoutes } from "./onboarding/routes";
import { originalRoutes } from "./originals/routes";
import { partyChatRoutes } from "./partyChat/routes";
import { pictureRoutes } from "./pictures/routes";
import { profileRoutes, profileVisitRoutes } from "./profiles/routes";
import { pushRoutes } from "./pushes/routes";
import { referralRoutes } from "./referral/routes";
import { searchRoutes } from "./search/routes";
import { seriesAuthorRoutes } from "./series/authorRoutes";
import { seriesRoutes, seriesSubscriptionRoutes } from "./series/routes";
import { settingRoutes } from "./settings";
import { shortcutRoutes } from "./shortcuts/routes";
import { situationImageRoutes } from "./situationImages/routes";
import { chatSettingRoutes } from "./storyChat/chatSettings";
import { memoryRoutes } from "./storyChat/memory/routes";
import { storyChatRoutes } from "./storyChat/routes";
import { updateRoutes } from "./updates";
import { uploadRoutes } from "./uploads/routes";
import { userVoiceRoutes } from "./userVoices";
import { verificationRoutes } from "./verification";
import { cashStoreRoutes } from "./wallet/cashStoreRoutes";
import { walletRoutes } from "./wallet/routes";
import { webPageRoutes } from "./webPages";

/**
 * An import alone isn't enough: an area has to stand in this array to reach the code that uses it.
 * Some modules supply two entries, such as the profile, series and user action modules, and each
 * needs its own line. The sequence is mostly alphabetical but not strictly:
 * `externalServiceRoutes` follows `originalRoutes`, and `likedRoutes` stands directly before
 * `userActionRoutes`. Sorting the list would therefore change the order in which the areas are
 * handed on, which matters wherever two of them touch the same path or shared state. The type
 * annotation makes the compiler reject an entry that doesn't have the shape of an area.
 */
export const areas: Area[] = [
  accountRoutes,
  alarmRoutes,
  announcementRoutes,
  assignmentRoutes,
  attendanceRoutes,
  auditRoutes,
  blockRoutes,
  builderRoutes,
  characterChatRoutes,
  characterRoutes,
  chatFolderRoutes,
  chatModelRoutes,
  chatProfileRoutes,
  chatSettingRoutes,
  collectionRoutes,
  commentRoutes,
  contentRoutes,
  curationRoutes,
  customerChatRoutes,
  devToolRoutes,
  deviceRoutes,
  documentRoutes,
  draftRoutes,
  endingRoutes,
  feedRoutes,
  flagRoutes,
  followRoutes,
  gameRoutes,
  googleRoutes,
  homeRoutes,
  imageGenerationRoutes,
  linkPreviewRoutes,
  memoryRoutes,
  missionRoutes,
  myContentRoutes,
  onboardingRoutes,
  operatorRoutes,
  originalRoutes,
  externalServiceRoutes,
  partyChatRoutes,
  pictureRoutes,
  preferenceRoutes,
  profileRoutes,
  profileVisitRoutes,
  pushRoutes,
  referralRoutes,
  searchRoutes,
  seriesRoutes,
  seriesAuthorRoutes,
  seriesSubscriptionRoutes,
  settingRoutes,
  shortcutRoutes,
  situationImageRoutes,
  storyChatRoutes,
  updateRoutes,
  likedRoutes,
  userActionRoutes,
  uploadRoutes,
  userVoiceRoutes,
  verificationRoutes,
  walletRoutes,
  cashStoreRoutes,
  webPageRoutes,
];
