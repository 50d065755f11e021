/*
 * Defines what an area receives to register its endpoints: the Fastify app, the shared world, the
 * pictures and a service for each name.
 */
import type { FastifyInstance } from "fastify";
import type { Pictures } from "../areas/pictures/createPictures";
import type { World } from "../world";
import type { Service } from "./createService";

type ServiceName = "auth" | "tavio" | "cash" | "gen" | "page" | "event";

/** Adds the endpoints of one area. */
export type Area = (backend: {
  app: FastifyInstance;
  world: World;
  services: Record<ServiceName, Service>;
  pictures: Pictures;
}) => void;
