/*
 * Draws a dark panel with a header, optional action buttons and coloured code, and also the short
 * code span that stands within a line. The panel first unescapes the code, and that text goes both
 * to the highlighter and to the pressed action. The highlighter loads its module on demand, so
 * code is drawn plain until the module is there, and colours follow in a deferred render. Code in
 * an unknown language, or in none, stays plain.
 */
import { type ReactNode, useDeferredValue, useEffect, useState } from "react";
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { MONOSPACE } from "@/components/common/design/tokens/typography";
import { unescapeShortcutTokens } from "@/components/common/markdown/shortcutTokens";
import type { HighlightedNode, highlightCode } from "./highlightCode";

const NIGHT_OWL_TEXT = "#D6DEEB";

/** Colours of the "Night Owl" theme by token type. */
const NIGHT_OWL: Record<string, string> = {
  "hljs-keyword": "#C792EA",
  "hljs-built_in": "#ADDB67",
  "hljs-type": "#82AAFF",
  "hljs-literal": "#FF5874",
  "hljs-number": "#F78C6C",
  "hljs-regexp": "#5CA7E4",
  "hljs-string": "#ECC48D",
  "hljs-subst": "#D3423E",
  "hljs-symbol": "#82AAFF",
  "hljs-class": "#FFCB8B",
  "hljs-function": "#82AAFF",
  "hljs-title": "#DCDCAA",
  "hljs-params": "#7FDBCA",
  "hljs-comment": "#637777",
  "hljs-doctag": "#7FDBCA",
  "hljs-meta": "#82AAFF",
  "hljs-section": "#82B1FF",
  "hljs-tag": "#7FDBCA",
  "hljs-name": "#7FDBCA",
  "hljs-attr": "#7FDBCA",
  "hljs-attribute": "#80CBC4",
  "hljs-variable": "#ADDB67",
  "hljs-bullet": "#D9F5DD",
  "hljs-code": "#80CBC4",
  "hljs-emphasis": "#C792EA",
  "hljs-strong": "#ADDB67",
  "hljs-link": "#FF869A",
  "hljs-quote": "#697098",
  "hljs-selector-tag": "#FF6363",
  "hljs-selector-id": "#FAD430",
  "hljs-selector-class": "#ADDB67",
  "hljs-selector-attr": "#C792EA",
  "hljs-selector-pseudo": "#C792EA",
  "hljs-template-tag": "#C792EA",
  "hljs-template-variable": "#ADDB67",
  "hljs-addition": "#ADDB67",
  "hljs-deletion": "#EF5350",
};

type CodeHighlighterProps = {
  language: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: TextStyle;
  children: string;
};

/**
 * Turns the token tree into nested texts. A token whose class has no entry in NIGHT_OWL gets no
 * colour of its own and takes that of the text around it.
 */
const renderNodes = (nodes: HighlightedNode[]): ReactNode =>
  nodes.map((node, index) => {
    if (node.type === "text") return node.value;
    if (node.type !== "element") return null;
    // The first class alone picks the colour: ["hljs-title", "function_"] is drawn as
    // "hljs-title".
    const [name = ""] = node.properties.className as string[];
    return (
      <Text key={index} style={{ color: NIGHT_OWL[name] }}>
        {renderNodes(node.children)}
      </Text>
    );
  });

/** Highlights in a deferred render; until then new code is plain. */
function useColouredCode(language: string, code: string): ReactNode {
  // Undefined until the module has loaded, which leaves the code plain.
  const [highlight, setHighlight] = useState<typeof highlightCode>();
  // While code grows, this holds the former text for the urgent render and catches up in a later
  // one, so highlighting doesn't hold up new text.
  const settled = useDeferredValue(code);
  useEffect(() => {
    // The setter gets a function that returns highlightCode, because React would take
    // highlightCode itself for an updater and call it.
    if (language) void import("./highlightCode").then((module) => setHighlight(() => module.highlightCode));
  }, [language]);

  const nodes = language ? highlight?.(language, settled) : undefined;
  const coloured = nodes && renderNodes(nodes);
  // The colours belong to settled, so they may be used just where code continues it. With settled
  // "let a" and code "let a = 1", "let a" is coloured and " = 1" follows plain; a replaced text is
  // plain as a whole.
  if (!coloured || !code.startsWith(settled)) return code;
  return [coloured, code.slice(settled.length)];
}

/** Wraps long lines, since most code blocks in stories are status windows. */
function CodeHighlighter({ language, style, textStyle, children }: CodeHighlighterProps) {
  // Takes the first word after the fence: "JS title" gives "js". An empty name means neither
  // highlighting nor the monospace font.
  const [name = ""] = language.toLowerCase().split(/\s/);
  // Drops a single final line break, which would otherwise add an empty line to the panel.
  const content = useColouredCode(name, children.replace(/\n$/, ""));
  return (
    <View style={style}>
      <Typo fontColor={NIGHT_OWL_TEXT} fontFamily={name ? MONOSPACE : undefined} style={textStyle}>
        {content}
      </Typo>
    </View>
  );
}

type Props = {
  code: string;
  /**
   * Undefined counts as "javascript", but an empty string is kept: the header then reads INFO and
   * the code has no colours.
   */
  lang?: string;
  fontFamily?: string;
  onCopyCode?: (code: string) => void;
  onViewCode?: (code: string) => void;
};

/**
 * Pairs each label with the prop that handles it; "as const" keeps the names literal, so that they
 * can index the remaining props.
 */
const ACTIONS = [
  ["코드 복사", "onCopyCode"],
  ["코드 보기", "onViewCode"],
] as const;

/** A dark panel for code and for status windows in stories. */
export function CodeBlockUI({ code, lang = "javascript", fontFamily, ...actions }: Props) {
  // The actions receive this text too, so what is copied is what the reader sees.
  const shown = unescapeShortcutTokens(code);
  return (
    <VStack mv={16} borderRadius={8} overflow="hidden">
      <HStack pv={10} ph={16} gap={8} alignItems="center" bgColor="#42413D">
        <Typo size="sm" leading="none" weight="semibold" fontColor="lineGray2" fontFamily={fontFamily}>
          {lang || "INFO"}
        </Typo>
        <VStack flex={1} />
        {ACTIONS.map(([label, name]) => {
          // A button exists just for a handler that was passed.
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

type MarkdownCodeSpanProps = { text: string; allowFontScaling?: boolean; fontFamily?: string };

/**
 * The two spaces at each end are part of the text, so the background reaches a little past the
 * words. Font scaling is off unless asked for.
 */
export function MarkdownCodeSpan({ text, allowFontScaling = false, fontFamily }: MarkdownCodeSpanProps) {
  const { isDark } = useColors();
  return (
    <Typo
      size="sm"
      leading="none"
      weight="medium"
      fontColor="brandStroke"
      fontFamily={fontFamily}
      allowFontScaling={allowFontScaling}
      style={{ backgroundColor: isDark ? "#1F1F1F" : "#ECECE9" }}
    >
      {`  ${unescapeShortcutTokens(text)}  `}
    </Typo>
  );
}
