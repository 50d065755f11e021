/*
 * Shows one logged request, found in the store by the id from the route. The entry is flattened
 * into labelled lines, and each line becomes an item of a virtualized list. Because the screen
 * subscribes to the store, a replaced entry is shown anew, and a removed one sends the user back
 * to the list.
 */
import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useMemo } from "react";
import { FlatList, Text } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { MONOSPACE } from "@/components/common/design/tokens/typography";
import { LoggerDetailHeader } from "@/components/devTools/LoggerDetailHeader";
import { type ApiLogEntry, useApiLoggerStore } from "@/services/http/useApiLoggerStore";
import type { ApiLoggerParamList } from "./routes";
import { toJsonLines } from "./toJsonLines";

/**
 * The three shapes are told apart by their key: a heading, plain text, or one line of formatted
 * JSON.
 */
type Line = { label: string } | { text: string } | { code: string };

/**
 * Turns an entry into lines in display order: method, URL, params, status, response.
 */
function toLines({ method, fullUrl, params, statusCode, responseData }: ApiLogEntry): Line[] {
  // An undefined value yields no lines, not even its label, so a request without params has no
  // "Params" section. A null value is kept and shown as "null".
  const json = (label: string, value: unknown): Line[] =>
    value === undefined ? [] : [{ label }, ...toJsonLines(value).map((code) => ({ code }))];
  return [
    { label: "Method" },
    { text: method },
    { label: "URL" },
    { text: fullUrl },
    ...json("Params", params),
    { label: "Status" },
    { text: statusCode === undefined ? "Pending..." : String(statusCode) },
    ...json("Response", responseData),
  ];
}

/**
 * Checks for "label", then "text"; what remains is code, set in a monospace font so that the JSON
 * indentation lines up.
 */
function LogLine({ line }: { line: Line }) {
  const { colors } = useColors();
  if ("label" in line)
    return (
      <Typo size="xs" weight="bold" fontColor="mutedForeground" mt={12} mb={4}>
        {line.label}
      </Typo>
    );
  if ("text" in line)
    return (
      <Typo selectable size="xs">
        {line.text}
      </Typo>
    );
  return (
    <Text
      selectable
      style={{ fontFamily: MONOSPACE, fontSize: 11, lineHeight: 16, color: colors.foreground }}
    >
      {line.code}
    </Text>
  );
}

/** Rendered line by line in a list, since responses can have thousands of lines. */
function ApiLoggerDetail({ log }: { log: ApiLogEntry }) {
  // Formatting a large response is costly, so it is repeated only when the entry itself is
  // replaced. Lines such as "}" can repeat, which is why the list uses the index as key.
  const lines = useMemo(() => toLines(log), [log]);
  return (
    <FlatList
      data={lines}
      keyExtractor={(_line, index) => String(index)}
      renderItem={({ item }) => <LogLine line={item} />}
      contentContainerStyle={{ paddingHorizontal: 20, paddingBottom: 20 }}
    />
  );
}

export function ApiLoggerDetailScreen() {
  const { goBack } = useNavigation();
  const { logId } = useRoute<RouteProp<ApiLoggerParamList, "ApiLoggerDetailScreen">>().params;
  // Undefined once the logs are cleared while this screen is open. The effect then navigates back,
  // and the null below covers the render before that happens.
  const log = useApiLoggerStore(({ logs }) => logs.find(({ id }) => id === logId));

  // Go back if the log was deleted in the meantime.
  useEffect(() => {
    if (!log) goBack();
  }, [log, goBack]);

  // Must stay below the hooks, since React needs the same hooks in the same order on each render.
  if (!log) return null;
  return (
    <VStack flex={1}>
      <LoggerDetailHeader title={`${log.method} ${log.endpoint}`} />
      <ApiLoggerDetail log={log} />
    </VStack>
  );
}
