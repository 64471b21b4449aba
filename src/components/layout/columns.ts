/** Splits the entries into columns of `height` entries, for strips of several rows. */
export const columnsOf = <Entry>(entries: readonly Entry[], height: number) =>
  Array.from({ length: Math.ceil(entries.length / height) }, (_, column) =>
    entries.slice(column * height, (column + 1) * height),
  );

/** From this width on, a list has two columns of cards. */
export const cardColumns = (width: number) => (width >= 700 ? 2 : 1);
