/** A deep partial: parameters from a link or a push message may lack any field. */
export type Part<Value> = Value extends object ? { [Key in keyof Value]?: Part<Value[Key]> } : Value;

type Facts<Params> = {
  /** `tabs` and `tutorial` screens live in nested navigators; `signIn` screens close after a sign-in. */
  group?: 'tabs' | 'tutorial' | 'signIn';
  /** Its page on the public web site. */
  page?: { path: string; slug(params: Part<Params> | undefined): string | null | undefined };
  /**
   * After `askToSignIn({ name })`: `back` only closes the sign-in, `open` then opens this screen with the
   * remembered parameters. By default it replaces the sign-in, without parameters.
   */
  afterSignIn?: 'back' | 'open';
  /** It searches with the filters: banners and push messages open it without those of another list. */
  isList?: boolean;
  /** Its code is prefetched shortly after the start. */
  isFetchedAhead?: boolean;
};

export type Route<Params = unknown> = Facts<Params> & {
  /** The screen's name in analytics. */
  reportedAs: string;
  /** Only carries the type; it has no value at run time. */
  params: Params;
};

/** A screen that can't be opened without its parameters. */
export const screenWith = <Params>(reportedAs: string, facts?: Facts<Params>) =>
  ({ ...facts, reportedAs }) as Route<Params>;

export const screen = <Params = undefined>(reportedAs: string, facts?: Facts<Params>) =>
  ({ ...facts, reportedAs }) as Route<Params | undefined>;

export const tab = <Params = undefined>(reportedAs: string, facts?: Facts<Params>) => ({
  ...screen<Params>(reportedAs, { ...facts, isFetchedAhead: true }),
  group: 'tabs' as const,
});
