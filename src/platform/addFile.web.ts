/*
 * Fetches the content first, since a browser's form takes blobs, not records.
 */
import type * as phone from './addFile';

export const addFile: typeof phone.addFile = async (form, field, { uri, type, name }) => {
  const content = await (await fetch(uri)).blob();
  form.append(field, new File([content], name, { type }));
};
