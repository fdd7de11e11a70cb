const phone = { width: 393, height: 852 };

/** In a wider window, screens that are designed for phones look lost. */
export const widestPhone = phone.width * 1.25;

/** How wide a phone of that height is. */
export const phoneWidth = (height: number) =>
  Math.max(Math.round((height * phone.width) / phone.height), 320);
