import type { MaxOutputSetting } from "@/features/chat/records";
import { defaultChatModel } from "../../seed/chatModels";

type Choice = { chatModelId: string; maxOutputSettings: MaxOutputSetting[] };

const AT_LENGTH: Choice = {
  chatModelId: "river",
  maxOutputSettings: [{ chatModelId: "river", maxOutputMultiplier: "1.5x" }],
};
const USUAL: Choice = { chatModelId: defaultChatModel._id, maxOutputSettings: [] };

/** How an author wants their story told; some of them at length. */
export const getCreatorsChoice = (storyId: string) => (storyId.length % 7 === 0 ? AT_LENGTH : USUAL);
