/** What a link or a push message gives: all of it may be missing. */
export type Part<Value> = Value extends object ? { [Key in keyof Value]?: Part<Value[Key]> } : Value;

type Facts<Params> = {
  /** `tabs` and `tutorial` open inside their own navigators alone, `signIn` closes once somebody has signed in. */
  group?: 'tabs' | 'tutorial' | 'signIn';
  /** Its page on the public web site. */
  page?: { path: string; slug(params: Part<Params> | undefined): string | null | undefined };
  /** Where a sign-in that was asked for with this name leads: `back` to the page below, or there and on to this one. */
  afterSignIn?: 'back' | 'open';
  /** Shows nothing but what belongs to the user: closes when somebody else signs in. */
  isOwn?: boolean;
  /** Often opened: its code is fetched once the start is over. */
  isFetchedAhead?: boolean;
};

export type Route<Params = unknown> = Facts<Params> & {
  /** As the analytics services receive it. */
  reportedAs: string;
  /** For types alone. */
  params: Params;
};

/** A screen that can't be opened without its parameters. */
export const screenWith = <Params>(reportedAs: string, facts?: Facts<Params>) =>
  ({ ...facts, reportedAs }) as Route<Params>;

export const screen = <Params = undefined>(reportedAs: string, facts?: Facts<Params>) =>
  ({ ...facts, reportedAs }) as Route<Params | undefined>;

export const tab = <Params = undefined>(reportedAs: string) => ({
  ...screen<Params>(reportedAs, { isFetchedAhead: true }),
  group: 'tabs' as const,
});
