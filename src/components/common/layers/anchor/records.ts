export type Point = { x: number; y: number };
export type Size = { width: number; height: number };
/** The window; `covered` is the part below the keyboard. */
export type Viewport = Size & { covered: number };
export type Rect = Point & Size;
export type Insets = { top: number; right: number; bottom: number; left: number };
