/** Does nothing until it is initialised with an address to report to. */
export type CrashReporter = {
  initialise: (dsn: string, build: { environment: string; release: string }) => void;
  setUserId: (id: string) => void;
  setAttributes: (attributes: Record<string, string>) => void;
  recordError: (error: unknown) => void;
};
