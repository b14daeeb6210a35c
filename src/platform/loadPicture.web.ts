/** Has a picture ready before it is shown. One that can't be loaded is no failure. */
export const loadPicture = (address: string): Promise<void> =>
  new Promise((resolve) => {
    const picture = new Image();
    picture.onload = picture.onerror = () => resolve();
    picture.src = address;
  });
