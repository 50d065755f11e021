import { uuid } from "@/lib/uuid";

const run = uuid();

/** Asked again after a lost answer, it is the same claim. When the link is opened anew some day, it is another one. */
export const getClaimKey = (id: string) => `reward-${id}-${run}`;
