/** A file as a text, "data:image/jpeg;base64,…". */
export const readDataUri = (file: Blob): Promise<string> =>
  new Promise((resolve, reject) => {
    const reader = new FileReader();
    // After `readAsDataURL` the result of a successful read is a string, hence the cast.
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
