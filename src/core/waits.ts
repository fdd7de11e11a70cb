/** Lengths of time in milliseconds. The tests need them too: they shorten these waits, hold them back or end them. */
export const waits = {
  splash: 1250,
  /** The second press of a double press comes at most this much later than the first. */
  doublePress: 400,
  /**
   * If nothing seems to happen, users press again within this time, and may hit a screen that opens just then. After this
   * time the last press is forgotten, so that a screen that opens after a slow reply can be pressed at once.
   */
  rememberedPress: 1800,
  /** A search begins when the user has typed nothing for this long. */
  typing: 1000,
  toast: 3000,
  /** For reading records while the user waits to add or change one. Without a connection, that would take minutes. */
  look: 9000,
  /** Before the next look for a record whose reply got lost. */
  lookAgain: 2000,
  panelScan: 10_000,
  /** For a smart panel's answer, and for Bluetooth operations of the phone, some of which never settle. */
  panelAnswer: 15_000,
  /** A panel reports its networks one by one and doesn't mark the last. After this time the list counts as complete. */
  panelNetworks: 5000,
  /**
   * A panel needs this long after its report that it is online, before it is told to stop Bluetooth, and as long again to
   * read that command, before it is disconnected.
   */
  panelFarewell: 2500,
  /** A panel may need a minute to join a network and reach the cloud. */
  panelOnline: 60_000,
};
