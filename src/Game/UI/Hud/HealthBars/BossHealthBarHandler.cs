using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.UI;

/// <summary>A boss health bar at the edge of the screen. It always stays hidden, because bosses have their health bar above their heads.</summary>
public sealed class BossHealthBarHandler : Component
{
    [Bound] HealthBar uiBar = null!;
    [Bound] SceneObject uiBarRoot = null!;
    bool isBarEnabled;
    IDisposable? subscriptionOnSpawn;

    protected override void WhenEnabled()
    {
        uiBarRoot.IsActive = false;
        subscriptionOnSpawn = ServicesHub.Instance.EventsService.CharacterEvents.OnSpawnEnemy.Subscribe(_ =>
        {
            if (ServicesHub.Instance.LevelService.ActiveLevelController is null)
                uiBarRoot.IsActive = isBarEnabled = false;
        });
    }

    protected override void WhenDisabled() => subscriptionOnSpawn?.Dispose();
}
