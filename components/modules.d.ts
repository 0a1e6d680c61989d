/** The build turns an imported stylesheet into a function that answers its text. */
declare module '*.css' {
  const css: () => string;
  export default css;
}
