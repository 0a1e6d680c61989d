/** Each operation gives the local URL of the picture or video, and fails with `CANCELLED` when the user gives up. */
export abstract class Camera {
  abstract takePicture(): Promise<string>;
  abstract choosePicture(): Promise<string>;
  abstract chooseVideo(): Promise<string>;
}
