import { create } from "zustand";

type StreamingAnswer = { streamingId: string; text: string };

type StreamingAnswerState = {
  /** By room: several can be open above each other. */
  answers: Record<string, StreamingAnswer>;
  setAnswer: (roomId: string, answer: StreamingAnswer | null) => void;
};

/**
 * The texts of the answers being written, apart from the cached messages: only the row that shows one redraws.
 * They enter the cache when they are whole.
 */
export const useStreamingAnswerStore = create<StreamingAnswerState>()((set, get) => ({
  answers: {},
  setAnswer(roomId, answer) {
    const { [roomId]: old, ...others } = get().answers;
    if (answer) set({ answers: { ...others, [roomId]: answer } });
    else if (old) set({ answers: others });
  },
}));

const findText = ({ answers }: StreamingAnswerState, streamingId?: string) =>
  Object.values(answers).find((answer) => answer.streamingId === streamingId)?.text;

/** The text so far of one placeholder, or nothing once its answer is stored. */
export const useStreamingText = (streamingId?: string): string | undefined =>
  useStreamingAnswerStore((state) => findText(state, streamingId));

/** Whether a message is being written: for what needn't be drawn again with each word. */
export const useStreamingPhase = (streamingId?: string): "waiting" | "writing" | undefined =>
  useStreamingAnswerStore((state) => {
    const text = findText(state, streamingId);
    if (text === undefined) return undefined;
    return text === "" ? "waiting" : "writing";
  });

/** The placeholder into which a room's answer is written now. */
export const useStreamingId = (roomId: string): string | undefined =>
  useStreamingAnswerStore(({ answers }) => answers[roomId]?.streamingId);
