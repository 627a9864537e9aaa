using Brakkel.Engine;

namespace Brakkel.Core;

/// <summary>A service of the start-up queue. `registerable` is the service object itself, or null before it has been created.</summary>
sealed record InitializableService(Type serviceType, int order, Type? bindTo, SceneObject? serviceTemplate, DataAsset? serviceAsset, object? registerable = null);
