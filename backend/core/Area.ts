import type { FastifyInstance } from "fastify";
import type { Pictures } from "../areas/pictures/createPictures";
import type { World } from "../world";
import type { Service } from "./createService";

type ServiceName = "auth" | "tavio" | "cash" | "gen" | "page" | "event";

/** One area of the data adds its endpoints. */
export type Area = (backend: {
  app: FastifyInstance;
  world: World;
  services: Record<ServiceName, Service>;
  pictures: Pictures;
}) => void;
