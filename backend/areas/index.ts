import type { Area } from "../core/createService";
import { operatorRoutes } from "../operator/routes";
import { accountRoutes } from "./accounts/routes";
import { alarmRoutes } from "./alarms/routes";
import { announcementRoutes } from "./announcements/routes";
import { assignmentRoutes } from "./assignments/routes";
import { attendanceRoutes } from "./attendance/routes";
import { auditRoutes } from "./audits/routes";
import { blockRoutes } from "./blocks/routes";
import { builderRoutes } from "./builder/routes";
import { characterChatRoutes } from "./characterChat/routes";
import { chatFolderRoutes } from "./chatFolders/routes";
import { chatProfileRoutes } from "./chatProfiles/routes";
import { chatModelRoutes } from "./chats/modelRoutes";
import { collectionRoutes } from "./collections/routes";
import { commentRoutes } from "./comments/routes";
import { characterRoutes } from "./content/characterRoutes";
import { likedRoutes } from "./content/likedRoutes";
import { contentRoutes } from "./content/routes";
import { userActionRoutes } from "./content/userActionRoutes";
import { customerChatRoutes } from "./customerChat/routes";
import { deviceRoutes } from "./devices/routes";
import { devToolRoutes } from "./devTools/routes";
import { documentRoutes } from "./documents/routes";
import { endingRoutes } from "./endings/routes";
import { feedRoutes } from "./feeds/routes";
import { flagRoutes } from "./flags/routes";
import { followRoutes } from "./follows/routes";
import { gameRoutes } from "./game/routes";
import { googleRoutes } from "./google/routes";
import { curationRoutes } from "./home/curationRoutes";
import { preferenceRoutes } from "./home/preferenceRoutes";
import { homeRoutes } from "./home/routes";
import { imageGenerationRoutes } from "./imageGeneration/routes";
import { linkPreviewRoutes } from "./linkPreviews/routes";
import { missionRoutes } from "./missions/routes";
import { draftRoutes } from "./myContent/draftRoutes";
import { myContentRoutes } from "./myContent/routes";
import { onboardingRoutes } from "./onboarding/routes";
import { originalRoutes } from "./originals/routes";
import { outsideRoutes } from "./outside/routes";
import { partyChatRoutes } from "./partyChat/routes";
import { pictureRoutes } from "./pictures/routes";
import { profileRoutes } from "./profiles/routes";
import { profileVisitRoutes } from "./profiles/visitRoutes";
import { pushRoutes } from "./pushes/routes";
import { referralRoutes } from "./referral/routes";
import { searchRoutes } from "./search/routes";
import { seriesAuthorRoutes } from "./series/authorRoutes";
import { seriesReaderRoutes } from "./series/readerRoutes";
import { seriesRoutes } from "./series/routes";
import { settingRoutes } from "./settings/routes";
import { shortcutRoutes } from "./shortcuts/routes";
import { situationImageRoutes } from "./situationImages/routes";
import { memoryRoutes } from "./storyChat/memory/routes";
import { storyChatRoutes } from "./storyChat/routes";
import { chatSettingRoutes } from "./storyChat/settingRoutes";
import { updateRoutes } from "./updates/routes";
import { uploadRoutes } from "./uploads/routes";
import { userVoiceRoutes } from "./userVoices/routes";
import { verificationRoutes } from "./verification/routes";
import { cashStoreRoutes } from "./wallet/cashStoreRoutes";
import { walletRoutes } from "./wallet/routes";
import { webPageRoutes } from "./webPages/routes";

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
  outsideRoutes,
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
  seriesReaderRoutes,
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
