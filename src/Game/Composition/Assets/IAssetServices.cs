using Brakkel.Battle.Combat;

namespace Brakkel.Composition;

/// <summary>Creates the parts of a battle from their templates.</summary>
public interface IAssetServices
{
    LevelAssetService Level { get; }
    HeroAssetService Hero { get; }
    EnemyAssetService Enemy { get; }
    BulletAssetService Bullet { get; }
    UiAssetService Ui { get; }
}
