using Brakkel.Composition;
using Brakkel.Engine;

namespace Data.Pool;

public interface IPoolItem
{
    /// Of its template.
    string Path { get; }
    string Guid { get; }
    /// Only effects have one.
    VfxRegulator? VfxRegulator { get; }
    void SetPath(string path);
    void SetGuid(string guid);
    void SetVfxRegulator(VfxRegulator? vfxRegulator);
    SceneObject SceneObject { get; }
}
