type Hold = { reached: Promise<void>; reach: () => void; lifted: Promise<void>; lift: () => void };

function createHold(): Hold {
  const hold = {} as Hold;
  hold.reached = new Promise((done) => (hold.reach = done));
  hold.lifted = new Promise((done) => (hold.lift = done));
  return hold;
}

/** Requests wait at a hold until the test lifts it. */
export function createHolds() {
  const holds = new Map<string, Hold>();
  const named = (name: string) => holds.get(name) ?? holds.set(name, createHold()).get(name)!;

  return {
    wait(name: string) {
      named(name).reach();
      return named(name).lifted;
    },
    /** Waits until a request is held: a hold that is lifted earlier would delay nothing. */
    async lift(name: string) {
      await named(name).reached;
      named(name).lift();
    },
  };
}
