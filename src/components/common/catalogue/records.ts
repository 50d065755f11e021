import type { ComponentType, ReactNode } from "react";

export type ControlKind = "boolean" | "radio" | "select" | "number" | "text" | "object" | "color" | "date";

export type Control = { type: ControlKind; min?: number; max?: number };

export type ArgType = {
  /** False: no editor. */
  control?: ControlKind | Control | false;
  options?: readonly unknown[];
  description?: string;
  /** Logs the calls of this callback under the given name. */
  action?: string;
};

export type Args = Record<string, unknown>;

export type Decorator = (Story: ComponentType) => ReactNode;

// biome-ignore lint/suspicious/noExplicitAny: components have different props
type PropsOf<T> = T extends ComponentType<infer Props> ? Props : any;

/** The default export of an entry file. */
// biome-ignore lint/suspicious/noExplicitAny: components have different props
export type Meta<T = any> = {
  /** Groups separated by "/", as in "Design System/Avatar". */
  title: string;
  component?: ComponentType<PropsOf<T>>;
  decorators?: Decorator[];
  parameters?: { layout?: "fullscreen" };
  args?: Partial<PropsOf<T>>;
  argTypes?: Partial<Record<keyof PropsOf<T> & string, ArgType>>;
  tags?: string[];
};

/** A named export of an entry file. */
// biome-ignore lint/suspicious/noExplicitAny: components have different props
export type StoryObj<T = any> = {
  name?: string;
  args?: Partial<PropsOf<T>>;
  render?: (args: PropsOf<T>) => ReactNode;
};

export type EntryFile = { default: Meta } & Record<string, StoryObj | Meta>;

export type Entry = {
  /** Follows /catalogue/ in the address, as in "Chip" or "Chip/Light". */
  id: string;
  title: string;
  label: string;
  meta: Meta;
  story: StoryObj;
};

export type Preview = {
  decorators: Decorator[];
  parameters: { controls: { matchers: { color: RegExp; date: RegExp } } };
};
