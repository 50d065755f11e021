import type { Area } from "../../core/Area";
import { cardRoutes } from "./cardRoutes";
import { infoRoutes } from "./infoRoutes";
import { rankingRoutes } from "./rankingRoutes";
import { sheetRoutes } from "./sheetRoutes";

export const gameRoutes: Area = (backend) => {
  infoRoutes(backend);
  cardRoutes(backend);
  sheetRoutes(backend);
  rankingRoutes(backend);
};
