using Brakkel.Engine;

namespace Brakkel.Composition;

public interface IPoolItem
{
    /// <summary>The path of the object's template.</summary>
    string Path { get; }
    string Guid { get; }
    /// <summary>Null for everything that is not an effect.</summary>
    VfxRegulator? VfxRegulator { get; }
    void SetPath(string path);
    void SetGuid(string guid);
    void SetVfxRegulator(VfxRegulator? vfxRegulator);
    SceneObject SceneObject { get; }
}
