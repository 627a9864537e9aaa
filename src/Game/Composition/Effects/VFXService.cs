using System.Numerics;
using Brakkel.Core;
using Brakkel.Engine;

namespace Brakkel.Composition;

public sealed class VFXService : IVfxService
{
    public SceneObject? PlayVFX(string? id, Transform? parent, Vector3? position, Quaternion? rotation, float? duration,
        bool play, bool checkAll, Vector3? localPosition, Vector3? localScale)
    {
        if (id.IsNullEmptyOrNone())
            return null;
        if (!parent.Exists() && position is { } place && place.IsAt(Vector3.Zero))
            Log.Warning("TrySet Parent to vfx as null. Will play VFX on Vector (0,0,0)");
        string path = DataHub.Instance.Vfx.GetVFXPath(id);
        if (!play)
        {
            if (parent.Exists())
                SceneObjectPool.DeactivateByTransform(path, parent, checkAll);
            return null;
        }
        if (path.Length == 0)
            return null;

        var vfx = SceneObjectPool.Get(path);
        var at = vfx.Transform;
        at.SetParent(parent, keepsWorldPlace: false);
        at.Rotation = rotation ?? Quaternion.Identity;
        if (position is { } world)
            at.Position = world;
        else
            at.LocalPosition = localPosition ?? Vector3.Zero;
        if (localScale is { } scale)
            at.LocalScale = scale;
        vfx.GetComponent<VfxRegulator>()?.Initialize();
        vfx.GetComponentInChildren<EffectPlayer>()?.Play();
        return vfx;
    }

    public SceneObject? StopVfx(string? id, Transform? parent) => PlayVFX(id, parent, null, null, null, play: false, checkAll: true, null, null);

    public void Deactivate(SceneObject? vfxObject) => SceneObjectPool.Deactivate(vfxObject);
}
