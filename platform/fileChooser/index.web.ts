/** The browser's own file dialog. Resolves with an empty list when nothing is chosen. */
export function chooseFiles(options: {
  accept: string;
  multiple?: boolean;
  capture?: string;
}): Promise<File[]> {
  return new Promise((resolve) => {
    const input = Object.assign(document.createElement("input"), { type: "file", ...options });
    const end = (files: FileList | null) => {
      input.remove();
      resolve([...(files ?? [])]);
    };
    input.addEventListener("change", () => {
      end(input.files);
    });
    input.addEventListener("cancel", () => {
      end(null);
    });
    // Some browsers open no dialog for an input that is not part of the document.
    input.hidden = true;
    document.body.append(input);
    input.click();
  });
}
