import { useColors } from "@/components/common/design/hooks/useColors";

const TONES = { light: "#F7F7F5", dark: "#141413" };

/** The strip's ground, which its items also fade into. */
export const useStripColor = () => TONES[useColors().isDark ? "dark" : "light"];
