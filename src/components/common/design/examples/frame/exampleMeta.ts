import type { Meta } from "@/components/common/catalogue/records";
import type { ExampleScreenProps } from "./createExampleScreen";

/** What the entry files of most showcases have in common. */
export const exampleMeta = {
  parameters: { layout: "fullscreen" },
  argTypes: {
    showThemeToggle: { control: { type: "boolean" }, description: "테마 토글 버튼 표시 여부" },
    theme: { control: { type: "radio" }, options: ["light", "dark"], description: "테마 모드 선택" },
  },
} satisfies Omit<Meta<(props: ExampleScreenProps) => null>, "title">;
