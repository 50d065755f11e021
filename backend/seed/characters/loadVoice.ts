import type { Voice } from "./Voice";

/** Reads a character's voice when they are first talked to. */
export const loadVoice = async (characterId: string): Promise<Voice> =>
  (await import(`./voices/${characterId}.ts`)).default;
