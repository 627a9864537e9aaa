using Brakkel.Engine;

namespace Modules.Sound;

/// What a pool is made with; its wrappers lie under the scene object.
public sealed record AudioSourcePoolModel(AudioSourceWrapper AudioSourceWrapperTemplate, SceneObject SoundSceneObject, int StartPoolSize);
