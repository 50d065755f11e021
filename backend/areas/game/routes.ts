import type { Area } from "../../core/Area";
import { cardRoutes } from "./cardRoutes";
import { infoRoutes } from "./infoRoutes";

export const gameRoutes: Area = (backend) => {
  infoRoutes(backend);
  cardRoutes(backend);
};
