using Brakkel.Battle.Combat;
using Brakkel.Events;
using R3;

namespace Brakkel.Composition;

public sealed class AssetServices : IAssetServices
{
    public LevelAssetService Level { get; } = new();
    public HeroAssetService Hero { get; } = new();
    public EnemyAssetService Enemy { get; } = new();
    public BulletAssetService Bullet { get; } = new();
    public UiAssetService Ui { get; } = new();

    /// <summary>Makes the object pool forget its objects when a level has finished.</summary>
    public AssetServices(IEventsService eventsService) => eventsService.LevelEvents.LevelFinished.Subscribe(static _ => SceneObjectPool.ClearAll());
}
