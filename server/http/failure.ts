/** An error response; its text reaches the app as `Message`. */
export class Failure extends Error {
  constructor(
    readonly statusCode: number,
    message: string,
  ) {
    super(message);
  }
}
export const badRequest = (message: string) => new Failure(400, message);
export const notFound = (message = 'Not Found') => new Failure(404, message);
export const forbidden = () => new Failure(403, 'This belongs to another user');
export const signedOut = () => new Failure(401, 'Authorization has been denied for this request');
