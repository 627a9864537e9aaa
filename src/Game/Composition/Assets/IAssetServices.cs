using Brakkel.Battle.Combat;

namespace Brakkel.Composition;

/// Makes what a battle consists of, from its templates.
public interface IAssetServices
{
    LevelAssetService Level { get; }
    HeroAssetService Hero { get; }
    EnemyAssetService Enemy { get; }
    BulletAssetService Bullet { get; }
    UiAssetService Ui { get; }
}
