import { useWindowFrame } from "@/components/common/layers/WindowFrame";

/** Three in a row, with the room around and between them. */
export const useCellSide = () => (useWindowFrame().width - 66) / 3;
