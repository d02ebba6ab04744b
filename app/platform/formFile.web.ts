/** Adds a file of this device to a form that is sent to the server; one that is gone is left out. */
export async function appendFile(form: FormData, field: string, file: { uri: string; name: string; type: string }) {
  const content = await fetch(file.uri)
    .then((response) => response.blob())
    .catch(() => undefined);
  if (content) form.append(field, new File([content], file.name, { type: file.type }));
}
