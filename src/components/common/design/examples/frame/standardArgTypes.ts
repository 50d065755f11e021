import type { ArgType } from "@/components/common/catalogue/records";
import type { ExampleScreenProps } from "./createExampleScreen";

/** What the catalogue may change on most showcases. */
export const standardArgTypes = {
  showThemeToggle: { control: { type: "boolean" }, description: "테마 토글 버튼 표시 여부" },
  theme: { control: { type: "radio" }, options: ["light", "dark"], description: "테마 모드 선택" },
} satisfies Record<keyof ExampleScreenProps, ArgType>;
