import { create } from "zustand";
import { EpisodeChatEpilogueStreamingStatus } from "@/features/storyChat/epilogueStatus";

const { READY } = EpisodeChatEpilogueStreamingStatus;

type Epilogue = {
  status: EpisodeChatEpilogueStreamingStatus;
  /** The whole text so far. */
  title: string;
  content: string;
  /** The answer whose epilogue was asked for again, perhaps long ago; else the latest one's is written. */
  rewrittenMessageId?: string;
  /** The answer whose epilogue was written while its reader was there; its card hasn't been shown yet. */
  newMessageId?: string;
};

const NONE: Epilogue = {
  status: READY,
  title: "",
  content: "",
  rewrittenMessageId: undefined,
  newMessageId: undefined,
};

type EpilogueState = Epilogue & { change: (change: Partial<Epilogue>) => void; forget: () => void };

/** The epilogue that is being written in the open room. */
export const useEpilogueStore = create<EpilogueState>()((set) => ({
  ...NONE,
  change: (change) => set(change),
  forget: () => set(NONE),
}));
