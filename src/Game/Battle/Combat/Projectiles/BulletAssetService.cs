using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Helpers;

namespace Brakkel.Battle.Combat;

/// Hands out projectiles by their type. The shooter places, aims and starts them.
public sealed class BulletAssetService : AssetServiceBase
{
    /// Null for a type without a template. One that is not pooled is its taker's own.
    public SceneObject? GetBullet(string bulletType, Transform? parent, bool noPool = false)
    {
        string path = DataHub.Instance.Bullets.GetBulletPath(bulletType);
        if (path.Length == 0)
            return null;
        var bullet = noPool ? Instantiate(path, null) : SceneObjectPool.Get(path);
        bullet.Transform.LocalScale = Vector3.One;
        bullet.Transform.SetParent(parent);
        return bullet;
    }
}
