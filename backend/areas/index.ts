import type { Area } from "../core/Area";
import { operatorRoutes } from "../operator/routes";
import { accountRoutes } from "./accounts/routes";
import { collectionRoutes } from "./collections/routes";
import { contentRoutes } from "./content/routes";
import { deviceRoutes } from "./devices/routes";
import { documentRoutes } from "./documents/routes";
import { flagRoutes } from "./flags/routes";
import { homeRoutes } from "./home/routes";
import { linkPreviewRoutes } from "./linkPreviews/routes";
import { outsideRoutes } from "./outside/routes";
import { pictureRoutes } from "./pictures/routes";
import { profileRoutes } from "./profiles/routes";
import { shortcutRoutes } from "./shortcuts/routes";
import { storyChatRoutes } from "./storyChat/routes";
import { chatSettingRoutes } from "./storyChat/settingRoutes";
import { updateRoutes } from "./updates/routes";
import { uploadRoutes } from "./uploads/routes";
import { verificationRoutes } from "./verification/routes";
import { walletRoutes } from "./wallet/routes";

export const areas: Area[] = [
  accountRoutes,
  chatSettingRoutes,
  collectionRoutes,
  contentRoutes,
  deviceRoutes,
  documentRoutes,
  flagRoutes,
  linkPreviewRoutes,
  homeRoutes,
  operatorRoutes,
  outsideRoutes,
  pictureRoutes,
  profileRoutes,
  shortcutRoutes,
  storyChatRoutes,
  updateRoutes,
  uploadRoutes,
  verificationRoutes,
  walletRoutes,
];
