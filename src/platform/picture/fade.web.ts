/** None: in a browser, pictures of the start would show, fade out and come back. */
export const fadeDuration = () => 0;
