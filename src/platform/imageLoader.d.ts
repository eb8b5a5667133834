declare module 'react-native-web/dist/modules/ImageLoader' {
  const loader: {
    load(address: string, onLoad: () => void, onError: () => void): number
    /** Also lets go of a picture that has come. */
    abort(request: number): void
  }
  export default loader
  /** Pictures in here are drawn at once. */
  export const ImageUriCache: { add(address: string): void; remove(address: string): void }
}
