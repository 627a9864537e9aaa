using Brakkel.Battle.Effects;
using Brakkel.Battle.Levels;
using Brakkel.Commerce;
using Brakkel.Meta;
using Brakkel.Modes;
using Modules.Injection;

namespace Brakkel.Composition;

/// Says who hears the battle's events first. Streams deliver in the order of subscription, so all for whom it matters
/// begin to listen here, one after the other. A finished level takes the player on to the next one in the middle of the list.
public sealed class BattleListeners(DiContainer scene, ServicesHub hub) : IInitializable
{
    public void Initialize()
    {
        ListenInBattle(hub);
        // A picked card has brought its heroes before their buff comes.
        Add<SquadBuffService>();
        // These ask where the player stood when he began.
        Add<PlayerStatsService>();
        Add<BoosterService>();
        Add<RewardLevelFinishService>();
        // Takes him on after a win.
        Add<InGameStateController>();
        // From here on, what was played is told by `CompletedChapter` and `CompletedLevel`.
        Add<PvPService>();
        Add<BattlePassService>();
        // Offers have come by the time that the menu asks for them.
        Add<TriggerService>();
    }

    /// The battle's own services listen from the moment on in which they are made: the squad stands before its enemies come.
    public static void ListenInBattle(ServicesHub hub) => _ = (hub.LevelService, hub.HeroesGroupService, hub.EnemyService, hub.MessageService);

    void Add<T>() where T : class, IBattleListener => scene.Resolve<T>().Listen();
}
