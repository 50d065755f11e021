/*
 * Shows one entry of the catalogue at a time, with a bar that opens the list of entries, the
 * editors of its arguments or the log of its callbacks. Edited arguments are kept per entry and
 * laid over the entry's own; the logging callbacks are then put on top, and the result goes to the
 * preview. An edit therefore flows from the editor through this state back into both the editor
 * and the preview. Only one panel is open at a time, and selecting an entry closes it.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ControlEditor } from "./ControlEditor";
import { EntryList } from "./EntryList";
import { EntryPreview } from "./EntryPreview";
import { getArgs, getControls } from "./entries";
import type { Args, ArgType, Entry, Preview } from "./records";

/**
 * The oldest calls are dropped beyond this number, so the count on the button stops here too.
 */
const MAX_CALLS = 50;

/** Native events are huge: only their type is logged. */
function describe(value: unknown): string {
  if (typeof value !== "object" || value === null) return String(value);
  if ("nativeEvent" in value) return "event";
  // JSON.stringify throws on circular objects, and a callback that is only being logged must not
  // fail because of that.
  try {
    return JSON.stringify(value);
  } catch {
    return String(value);
  }
}

function useActionLog() {
  const [calls, setCalls] = useState<{ id: number; text: string }[]>([]);

  // Replaces each argument that has an `action` with a function that logs its calls. The callbacks
  // are spread last, so they win over a value of the same name in `args`.
  const withActions = ({ meta }: Entry, args: Args): Args => {
    const argTypes: Record<string, ArgType | undefined> = meta.argTypes ?? {};
    const callbacks = Object.entries(argTypes).flatMap(([name, argType]) => {
      const action = argType?.action;
      if (!action) return [];
      // The newest call comes first and takes its id from the one before it. Counting the list
      // instead would repeat ids, and so React keys, once it is full: after 51 calls the ids 51 to
      // 2 remain.
      const log = (...given: unknown[]) =>
        setCalls((known) =>
          [
            { id: (known[0]?.id ?? 0) + 1, text: `${action}(${given.map(describe).join(", ")})` },
            ...known,
          ].slice(0, MAX_CALLS),
        );
      return [[name, log]];
    });
    return { ...args, ...Object.fromEntries(callbacks) };
  };
  return { calls, withActions };
}

type Storage = { getItem: (key: string) => string | null; setItem: (key: string, value: string) => void };

type Props = {
  entries: Entry[];
  preview: Preview;
  storage: Storage;
  /** Selected first, instead of the stored entry. */
  wantedId?: string;
  onShow?: (id: string) => void;
};

type Panel = "list" | "controls" | "actions";

const STORAGE_KEY = "catalogue-entry";

const styles = StyleSheet.create({
  full: { flex: 1 },
  hidden: { display: "none" },
  panel: { maxHeight: "45%", flexGrow: 0 },
  panelContent: { padding: 20, gap: 20 },
});

export function CatalogueUI({ entries, preview, storage, wantedId, onShow }: Props) {
  // Runs for the first render only, so a later change of `wantedId` does not switch the entry. An
  // id that is no longer among the entries falls through to the next choice, and finally to the
  // first entry.
  const [entry, setEntry] = useState(() => {
    const find = (id?: string | null) => entries.find((each) => each.id === id);
    return find(wantedId) ?? find(storage.getItem(STORAGE_KEY)) ?? entries[0];
  });
  const [panel, setPanel] = useState<Panel>();
  // Holds just the edited values under each entry's id, so they are still there when the entry is
  // selected again.
  const [changed, setChanged] = useState<Record<string, Args>>({});
  // Serves as the key of the preview: each selection remounts it, even if the same entry is chosen
  // again.
  const [round, setRound] = useState(0);
  const { calls, withActions } = useActionLog();
  // Without entries there is nothing to show. This has to stay below the hooks, which must run in
  // every render.
  if (!entry) return null;

  const args = getArgs(entry, changed[entry.id]);
  const controls = getControls(entry, preview);
  const toggle = (next: Panel) => setPanel(panel === next ? undefined : next);

  const select = (next: Entry) => {
    storage.setItem(STORAGE_KEY, next.id);
    setEntry(next);
    setRound(round + 1);
    setPanel(undefined);
    onShow?.(next.id);
  };

  // While the list is open the preview is hidden instead of unmounted, so the example keeps its
  // state if the list is closed without a choice.
  return (
    <View style={styles.full}>
      <HStack ph={20} pv={8} gap={8} alignItems="center">
        <Button size="default" variant="outline" label="목록" onPress={() => toggle("list")} />
        <Typo size="sm" weight="medium" numberOfLines={1} flex={1}>
          {entry.title.split("/").at(-1)}
        </Typo>
        {controls.length > 0 && (
          <Button size="default" variant="plain" label="조절" onPress={() => toggle("controls")} />
        )}
        {calls.length > 0 && (
          <Button
            size="default"
            variant="plain"
            label={`동작 ${calls.length}`}
            onPress={() => toggle("actions")}
          />
        )}
      </HStack>
      {panel === "list" && <EntryList entries={entries} selected={entry} onSelect={select} />}
      <View style={panel === "list" ? styles.hidden : styles.full}>
        <EntryPreview key={round} entry={entry} preview={preview} args={withActions(entry, args)} />
      </View>
      {(panel === "controls" || panel === "actions") && (
        <ScrollView
          style={styles.panel}
          contentContainerStyle={styles.panelContent}
          keyboardShouldPersistTaps="handled"
        >
          {panel === "controls" &&
            controls.map((control) => (
              <ControlEditor
                key={`${entry.id} ${control.name}`}
                control={control}
                value={args[control.name]}
                onChange={(value) =>
                  setChanged((known) => ({
                    ...known,
                    [entry.id]: { ...known[entry.id], [control.name]: value },
                  }))
                }
              />
            ))}
          {panel === "actions" && (
            <VStack gap={8}>
              {calls.map(({ id, text }) => (
                <Typo key={id} size="sm">
                  {text}
                </Typo>
              ))}
            </VStack>
          )}
        </ScrollView>
      )}
    </View>
  );
}
