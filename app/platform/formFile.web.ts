/** Adds a file of this device to a form that is sent to the server. */
export async function appendFile(form: FormData, field: string, file: { uri: string; name: string; type: string }) {
  const content = await (await fetch(file.uri)).blob();
  form.append(field, new File([content], file.name, { type: file.type }));
}
