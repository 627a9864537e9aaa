using Brakkel.Engine;

namespace Brakkel.Composition;

/// <summary>A component on each object that <see cref="SceneObjectPool"/> creates.</summary>
public sealed class PoolItem : Component, IPoolItem
{
    public string Path { get; set; } = "";
    public string Guid { get; set; } = "";
    public VfxRegulator? VfxRegulator { get; set; }

    public void SetPath(string path) => Path = path;
    public void SetGuid(string guid) => Guid = guid;
    public void SetVfxRegulator(VfxRegulator? vfxRegulator) => VfxRegulator = vfxRegulator;
}
