import { create } from "zustand";

type StreamingAnswer = { chatId: string; streamingId: string; text: string };

type StreamingAnswerState = {
  answer: StreamingAnswer | null;
  setAnswer: (answer: StreamingAnswer | null) => void;
};

/**
 * The text of the answer being written, apart from the cached messages: only the row that shows it redraws.
 * It enters the cache when it is whole.
 */
export const useStreamingAnswerStore = create<StreamingAnswerState>()((set) => ({
  answer: null,
  setAnswer: (answer) => set({ answer }),
}));

/** The text so far of one placeholder, or nothing once its answer is stored. */
export const useStreamingText = (streamingId?: string) =>
  useStreamingAnswerStore(({ answer }) =>
    answer && answer.streamingId === streamingId ? answer.text : undefined,
  );
