/** Agent codes and postal codes have five digits; the back end may leave out the leading zeros. */
export function leftPadZeros(text: string, length: number): string {
  return text.padStart(length, '0');
}
