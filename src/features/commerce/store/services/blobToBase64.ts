/** Converts a downloaded document into a data URL. If its type is unknown, it is treated as a PDF. Resolves to
 * undefined if reading the document yields no text. */
export const blobToBase64 = (blob: Blob) =>
  new Promise<string | undefined>((resolve, reject) => {
    const reader = new FileReader();
    reader.onerror = () => reject(reader.error);
    reader.onload = () => {
      const dataUrl = typeof reader.result === 'string' ? reader.result : '';
      resolve(dataUrl.replace('application/octet-stream', 'application/pdf') || undefined);
    };
    reader.readAsDataURL(blob);
  });
