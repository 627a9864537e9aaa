namespace Modules.General;

/// The name of a scene.
[AttributeUsage(AttributeTargets.Field)]
public sealed class SceneNameAttribute : Attribute;
