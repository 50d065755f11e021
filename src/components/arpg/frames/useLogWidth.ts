import { useWindowFrame } from "@/components/common/layers/WindowFrame";

const LOG_MARGIN = 20;

/** Width of the log's cards. */
export const useLogWidth = () => useWindowFrame().width - 2 * LOG_MARGIN;
