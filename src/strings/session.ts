/**
 * Asks a logged-in member whether a link may switch accounts; description takes the current name
 * first.
 */
export const SwitchMemberStrings = {
  title: 'Log in as somebody else?',
  description: (current: string, next: string) =>
    `You're logged in as ${current}. This link would log you in as ${next}, and your shopping would then raise money for their cause.`,
  stay: 'Stay',
  switch: 'Switch',
};
