const folder = 'file:///data/files/';
const photo = `${folder}photo.jpg`;

/** The phone's file system, with a photo from the camera. `Base` is the base class of all native objects. */
export function phoneFiles(Base: new () => object) {
  const contents = new Map([[photo, 'AAAA']]);

  class Path extends Base {
    constructor(public uri: string) {
      super();
    }
    validatePath() {}
  }
  class FileSystemFile extends Path {
    get size() {
      return contents.get(this.uri)?.length;
    }
    get contentUri() {
      return this.uri.replace('file', 'content');
    }
    write(content: string) {
      contents.set(this.uri, content);
    }
    async base64() {
      return contents.get(this.uri);
    }
  }

  return {
    photo,
    documentDirectory: folder,
    FileSystemFile,
    FileSystemDirectory: Path,
    FileSystemUploadTask: Base,
    FileSystemDownloadTask: Base,
    FileSystemWatcher: Base,
  };
}
