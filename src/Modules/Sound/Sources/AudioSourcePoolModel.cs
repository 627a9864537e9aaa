using Brakkel.Engine;

namespace Modules.Sound;

/// <summary>The parameters for creating a pool. Its sound sources are placed below the scene object.</summary>
public sealed record AudioSourcePoolModel(AudioSourceWrapper AudioSourceWrapperTemplate, SceneObject SoundSceneObject, int StartPoolSize);
