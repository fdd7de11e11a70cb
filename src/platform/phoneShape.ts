const phone = { width: 393, height: 852 };

/** What is drawn for a phone looks lost in a wider place. */
export const widestPhone = phone.width * 1.25;

/** How wide a phone of that height is. */
export const phoneWidth = (height: number) =>
  Math.max(Math.round((height * phone.width) / phone.height), 320);
