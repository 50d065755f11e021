/** Paddings of a sheet's content, which leave room for the bar at its top. */
export const SheetStyle = { normal: { pt: 36, pb: 8 } } as const;
