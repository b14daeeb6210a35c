export type NamedFile = { uri: string; type: string; name: string };

/** Puts a file of the device into a form that is to be uploaded. */
export async function addFile(form: FormData, field: string, file: NamedFile): Promise<void> {
  // React Native reads the file itself, from this record.
  form.append(field, file as unknown as Blob);
}
