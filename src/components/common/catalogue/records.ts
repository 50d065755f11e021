import type { ComponentType, ReactNode } from "react";

export type ControlKind = "boolean" | "radio" | "select" | "number" | "text" | "object" | "color" | "date";

export type Control = { type: ControlKind; min?: number; max?: number };

/** How the controls panel edits one property. */
export type ArgType = {
  /** False leaves the value as the file gives it. */
  control?: ControlKind | Control | false;
  options?: readonly unknown[];
  description?: string;
  /** The property is a callback: its calls are logged under this name. */
  action?: string;
};

export type Args = Record<string, unknown>;

/** Draws something around an example. */
export type Decorator = (Story: ComponentType) => ReactNode;

// biome-ignore lint/suspicious/noExplicitAny: each file has properties of its own
type PropsOf<T> = T extends ComponentType<infer Props> ? Props : any;

/** What an entry file says of itself: its default export. */
// biome-ignore lint/suspicious/noExplicitAny: as above
export type Meta<T = any> = {
  /** The place in the list: "Design System/Avatar". */
  title: string;
  component?: ComponentType<PropsOf<T>>;
  decorators?: Decorator[];
  parameters?: { layout?: "fullscreen" };
  args?: Partial<PropsOf<T>>;
  argTypes?: Partial<Record<keyof PropsOf<T> & string, ArgType>>;
  tags?: string[];
};

/** One example: a named export of an entry file. */
// biome-ignore lint/suspicious/noExplicitAny: as above
export type StoryObj<T = any> = {
  name?: string;
  args?: Partial<PropsOf<T>>;
  render?: (args: PropsOf<T>) => ReactNode;
};

export type EntryFile = { default: Meta } & Record<string, StoryObj | Meta>;

export type Entry = {
  /** What follows /catalogue/ in the address: "Chip", "Chip/Light". */
  id: string;
  title: string;
  label: string;
  meta: Meta;
  story: StoryObj;
};

/** What holds for all examples. */
export type Preview = {
  decorators: Decorator[];
  parameters: { controls: { matchers: { color: RegExp; date: RegExp } } };
};
