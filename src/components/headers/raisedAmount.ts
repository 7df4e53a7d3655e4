/** Reads a text such as "£12,345.67"; 0 when it holds no amount. */
export const readRaisedAmount = (text: string): number =>
  Number.parseFloat(text.slice(1).replace(/[^\d.]/g, '')) || 0;
