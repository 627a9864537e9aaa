using Brakkel.Engine;

namespace Brakkel.Core;

/// A service of the start-up queue; `registerable` is the service itself, once it has been made for a run.
sealed record InitializableService(Type serviceType, int order, Type? bindTo, SceneObject? serviceTemplate, DataAsset? serviceAsset, object? registerable = null);
