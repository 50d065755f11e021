import type { Area } from "../core/Area";
import { operatorRoutes } from "../operator/routes";
import { accountRoutes } from "./accounts/routes";
import { collectionRoutes } from "./collections/routes";
import { contentRoutes } from "./content/routes";
import { customerChatRoutes } from "./customerChat/routes";
import { deviceRoutes } from "./devices/routes";
import { documentRoutes } from "./documents/routes";
import { flagRoutes } from "./flags/routes";
import { googleRoutes } from "./google/routes";
import { homeRoutes } from "./home/routes";
import { linkPreviewRoutes } from "./linkPreviews/routes";
import { outsideRoutes } from "./outside/routes";
import { pictureRoutes } from "./pictures/routes";
import { profileRoutes } from "./profiles/routes";
import { shortcutRoutes } from "./shortcuts/routes";
import { situationImageRoutes } from "./situationImages/routes";
import { storyChatRoutes } from "./storyChat/routes";
import { chatSettingRoutes } from "./storyChat/settingRoutes";
import { updateRoutes } from "./updates/routes";
import { uploadRoutes } from "./uploads/routes";
import { verificationRoutes } from "./verification/routes";
import { walletRoutes } from "./wallet/routes";
import { webPageRoutes } from "./webPages/routes";

export const areas: Area[] = [
  accountRoutes,
  chatSettingRoutes,
  collectionRoutes,
  contentRoutes,
  customerChatRoutes,
  deviceRoutes,
  documentRoutes,
  flagRoutes,
  googleRoutes,
  linkPreviewRoutes,
  homeRoutes,
  operatorRoutes,
  outsideRoutes,
  pictureRoutes,
  profileRoutes,
  shortcutRoutes,
  situationImageRoutes,
  storyChatRoutes,
  updateRoutes,
  uploadRoutes,
  verificationRoutes,
  walletRoutes,
  webPageRoutes,
];
