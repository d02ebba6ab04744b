import { File } from 'expo-file-system';

/** Adds a file of this device to a form that is sent to the server; one that is gone is left out. */
export async function appendFile(form: FormData, field: string, file: { uri: string; name: string; type: string }) {
  if (!new File(file.uri).exists) return;
  form.append(field, file as unknown as Blob); // the phone's network layer reads the file by its address
}
