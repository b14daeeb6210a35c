/** Stands in the browser for what tells buttons of a mouse above them: see metro.config.js. */
export default function noHover(): void {}
