import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { unescapeShortcutTokens } from "@/components/common/markdown/shortcutTokens/unescapeShortcutTokens";
import { CodeHighlighter } from "./CodeHighlighter";

type Props = {
  code: string;
  lang?: string;
  fontFamily?: string;
  onCopyCode?: (code: string) => void;
  onViewCode?: (code: string) => void;
};

const ACTIONS = [
  ["코드 복사", "onCopyCode"],
  ["코드 보기", "onViewCode"],
] as const;

/** A dark panel: code with its language, or a story's status window. */
export function CodeBlockUI({ code, lang = "javascript", fontFamily, ...actions }: Props) {
  const shown = unescapeShortcutTokens(code);
  return (
    <VStack mv={16} borderRadius={8} overflow="hidden">
      <HStack pv={10} ph={16} gap={8} alignItems="center" bgColor="#42413D">
        <Typo size="sm" leading="none" weight="semibold" fontColor="lineGray2" fontFamily={fontFamily}>
          {lang || "INFO"}
        </Typo>
        <VStack flex={1} />
        {ACTIONS.map(([label, name]) => {
          const act = actions[name];
          if (!act) return null;
          return (
            <HStack.Pressable
              key={name}
              role="button"
              aria-label={label}
              hitSlop={10}
              onPress={() => act(shown)}
            />
          );
        })}
      </HStack>
      <CodeHighlighter
        language={lang}
        style={{ backgroundColor: "#242321", paddingHorizontal: 16, paddingVertical: 20, width: "100%" }}
        textStyle={{ fontSize: 15, lineHeight: 21, ...(fontFamily && { fontFamily }) }}
      >
        {shown}
      </CodeHighlighter>
    </VStack>
  );
}
