/**
 * Keys that a screen reads although this language has no text for them: they are undefined.
 * Spread into a group as `...({} as Absent<'okay'>)`, which adds nothing to the table.
 */
export type Absent<Key extends string, Text = string> = { readonly [key in Key]?: Text };
