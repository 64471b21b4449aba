/** A clause, or one with sub-clauses. */
type Clause = string | { text: string; parts: string[] };

type Section = {
  title: string;
  /** Paragraphs under the title. */
  intro?: string[];
  clauses?: Clause[];
  /** Names the sub-clauses, in place of numbers. */
  letters?: string[];
};

/** What both languages have in common; a section's place is its number. */
export type Terms = { title: string; sections: Section[] };

type Line = {
  label: string;
  text: string;
  kind: 'title' | 'paragraph' | 'clause' | 'part';
};

/** The sections as numbered lines, from top to bottom. */
export const linesOf = ({ sections }: Terms): Line[] =>
  sections.flatMap(({ title, intro = [], clauses = [], letters }, index) => [
    { label: `${index + 1}`, text: title, kind: 'title' as const },
    ...intro.map((text) => ({ label: '', text, kind: 'paragraph' as const })),
    ...clauses.flatMap((clause, place) => {
      const label = `${index + 1}.${place + 1}`;
      const { text, parts } = typeof clause === 'string' ? { text: clause, parts: [] } : clause;
      return [
        { label, text, kind: 'clause' as const },
        ...parts.map((part, order) => ({
          label: letters?.[order] ?? `${label}.${order + 1}`,
          text: part,
          kind: 'part' as const,
        })),
      ];
    }),
  ]);
