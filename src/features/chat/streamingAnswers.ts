import { create } from "zustand";

type StreamingAnswer = { streamingId: string; text: string };

type StreamingAnswerState = {
  /** By room id: the navigation stack can contain several rooms. */
  answers: Record<string, StreamingAnswer>;
  setAnswer: (roomId: string, answer: StreamingAnswer | null) => void;
};

/**
 * The texts of streaming answers. They enter the query cache when they are complete, so that only their own row
 * rerenders until then.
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

/** A placeholder's text so far; undefined once its answer is stored. */
export const useStreamingText = (streamingId?: string): string | undefined =>
  useStreamingAnswerStore((state) => findText(state, streamingId));

/** For components that don't need the text: they don't rerender with each chunk. */
export const useStreamingPhase = (streamingId?: string): "waiting" | "writing" | undefined =>
  useStreamingAnswerStore((state) => {
    const text = findText(state, streamingId);
    if (text === undefined) return undefined;
    return text === "" ? "waiting" : "writing";
  });

/** The `streamingId` of a room's current answer. */
export const useStreamingId = (roomId: string): string | undefined =>
  useStreamingAnswerStore(({ answers }) => answers[roomId]?.streamingId);
