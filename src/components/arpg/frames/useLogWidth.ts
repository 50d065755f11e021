import { useWindowFrame } from "@/components/common/layers/WindowFrame";

const LOG_MARGIN = 20;

/** As wide as a card of the game's log. */
export const useLogWidth = () => useWindowFrame().width - 2 * LOG_MARGIN;
