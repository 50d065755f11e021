import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { SCRIPTS_PATH } from "./addBuildHash";

/** Shared modules of these screens stay in the common file, which is loaded at startup. */
const FIRST_SCREENS = ["LoginScreen"];

type Module = { id: number; text: string; needs: number[] };

function readModules(code: string): Module[] {
  return code.split(/\n(?=__d\()/).flatMap((text) => {
    const [, id, references] = /,(\d+),([[{][^()]*)\);?(?:\n__r\(\d+\);)*\s*$/.exec(text) ?? [];
    if (!text.startsWith("__d(")) return [];
    if (!references) throw new Error(`Metro's module format has changed: …${text.slice(-80)}`);
    const { paths: _addresses, ...needs } = JSON.parse(references);
    return [{ id: Number(id), text, needs: Object.values<number>(needs) }];
  });
}

/**
 * Metro puts all modules shared by two screens into one file, which is loaded at startup. This moves them into the
 * screens' own files, unless the first screens need them. Modules that are defined twice run only once.
 */
export function moveSharedModules(root: string) {
  const folder = join(root, SCRIPTS_PATH);
  const names = readdirSync(folder).filter((name) => name.endsWith(".js"));
  const sharedName = names.find((name) => name.startsWith("__common-"));
  if (!sharedName) return;
  const read = (name: string) => readFileSync(join(folder, name), "utf8");
  const shared = new Map(readModules(read(sharedName)).map((module) => [module.id, module]));

  function findShared(name: string): Set<Module> {
    const found = new Set<Module>();
    const follow = ({ needs }: Module) => {
      for (const id of needs) {
        const module = shared.get(id);
        if (!module || found.has(module)) continue;
        found.add(module);
        follow(module);
      }
    };
    readModules(read(name)).forEach(follow);
    return found;
  }

  // Includes modules that the entry file imports on demand, because shared ones have no file of their own.
  const isFirst = (name: string) => ["index", ...FIRST_SCREENS].some((first) => name.startsWith(`${first}-`));
  const kept = new Set(names.filter(isFirst).flatMap((name) => [...findShared(name)]));
  const toCode = (modules: Iterable<Module>) => [...modules].map(({ text }) => text).join("\n");
  for (const name of names.filter((name) => !/^(__|index-)/.test(name))) {
    const moved = [...findShared(name)].filter((module) => !kept.has(module));
    if (moved.length) writeFileSync(join(folder, name), `${toCode(moved)}\n${read(name)}`);
  }
  writeFileSync(join(folder, sharedName), toCode(kept));
}
