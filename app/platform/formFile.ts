/** Adds a file of this device to a form that is sent to the server. */
export async function appendFile(form: FormData, field: string, file: { uri: string; name: string; type: string }) {
  form.append(field, file as unknown as Blob); // the phone's network layer reads the file by its address
}
