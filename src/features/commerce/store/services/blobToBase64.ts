/** Reads a downloaded document into a data URL; servers that do not name its type send PDF. */
export const blobToBase64 = (blob: Blob) =>
  new Promise<string | undefined>((resolve, reject) => {
    const reader = new FileReader();
    reader.onerror = () => reject(reader.error);
    reader.onload = () => {
      const address = typeof reader.result === 'string' ? reader.result : '';
      resolve(address.replace('application/octet-stream', 'application/pdf') || undefined);
    };
    reader.readAsDataURL(blob);
  });
