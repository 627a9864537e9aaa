namespace Modules.Platform;

/// <summary>
/// Loads textures without the engine, on devices that have their own way of doing so. A desktop has none, so nothing is ever loaded.
/// </summary>
public static class ZqTextureManager
{
    /// <summary>Meant to be called before the first scene is loaded. Nothing calls it on a desktop.</summary>
    public static void RuntimeInitialize() { }

    public interface IZqTextureLoader
    {
        void Init(Action<nint, nint> callbackLoad, Action<nint, nint> callbackFail);
        (int Width, int Height) GetInfo(string path);
        nint LoadTexture(string path);
        nint LoadTextureAsync(string path);
        void ReleaseTexture(nint texture);
        void Deinit();
    }

    public sealed class ZqTextureLoader : IZqTextureLoader
    {
        /// <summary>Both callbacks receive the texture's id and the new texture.</summary>
        static Action<nint, nint>? callbackTextureLoad, callbackTextureFail;

        public void Init(Action<nint, nint> callbackLoad, Action<nint, nint> callbackFail) => (callbackTextureLoad, callbackTextureFail) = (callbackLoad, callbackFail);
        public void Deinit() => (callbackTextureLoad, callbackTextureFail) = (null, null);

        public (int Width, int Height) GetInfo(string path) => default;
        public nint LoadTexture(string path) => 0;
        public nint LoadTextureAsync(string path) => 0;
        public void ReleaseTexture(nint texture) { }

        public static void OnTextureLoad(nint textureId, nint newTexture) => callbackTextureLoad?.Invoke(textureId, newTexture);
        public static void OnTextureFail(nint textureId, nint newTexture) => callbackTextureFail?.Invoke(textureId, newTexture);
    }
}
