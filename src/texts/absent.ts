/**
 * Keys that a screen asks for although the language has no text there: they read as undefined.
 * Spread into a group as `...({} as Absent<'okay'>)`, which adds nothing to the table.
 */
export type Absent<Key extends string, Text = string> = { readonly [key in Key]?: Text };
