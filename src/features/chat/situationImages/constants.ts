import { DEFAULT_COSTS } from "@/lib/prices";

/** The request id of a picture that has been asked for, until the server gives it one. */
export const PENDING_REQUEST_ID = "pending";

/** Until the price table is known. */
export const GEN_IMAGE_DEFAULT_PEBBIT_COST = DEFAULT_COSTS.situationImageCost;
