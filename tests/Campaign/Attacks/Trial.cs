using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Tests;
using Brakkel.Tools.DevMenu;
using Brakkel.UI;
using R3;

namespace Brakkel.Campaign;

/// <summary>Plays levels under one condition, with heroes that never fall, and watches all attacks.</summary>
sealed class Trial(Manner manner, int framesPerSecond)
{
    /// <summary>An opponent counts as close by within this distance.</summary>
    const float Beside = 3;
    /// <summary>The fire of a bomb reaches this far.</summary>
    const float FireReach = 2.5f;
    /// <summary>In game seconds. A squad that stays longer in one room is stuck.</summary>
    const double Patience = 180;

    readonly Dictionary<ICharacterManager, Fighter> fighters = [];
    readonly List<Flight> flights = [];
    string room = "";

    public string Name { get; } = $"{manner.ToString().ToLowerInvariant()}, {framesPerSecond} fps";
    /// <summary>By the kind of hero or enemy.</summary>
    public Dictionary<string, Tally> Tallies { get; } = [];

    static ServicesHub Hub => ServicesHub.Instance;

    public void Play(PlayedLevel level, int seed)
    {
        StaticState.Reset();
        MainThread.Claim();
        Log.Output = static _ => { };
        Luck.Seed(seed);
        LevelStage.Open();
        _ = Modules.General.Scheduler.Instance;
        ((UaCheats)Hub.UaService.Cheats).IsGodHealth = true;
        fighters.Clear();
        flights.Clear();
        Listen();
        var (picker, data) = (new CardPicker(level.CardLevel), level.Create());
        var (isOver, roomSince) = (false, 0.0);
        Hub.EventsService.LevelEvents.OnLevelStopped.Subscribe(_ => isOver = true);
        Hub.EventsService.LevelEvents.RoomChanged.Subscribe(_ =>
        {
            int number = Hub.LevelService.CurrentLevelData!.RoomIndex;
            (room, roomSince) = (data.Location.GetMapPath(number), Clock.Time);
            Luck.Seed(seed + 1000 * number); // the same heroes under each condition
            picker.Pick(CardPopupType.Heroes);
        });
        Run.TeachLessons(data);
        LevelStage.Start(data);
        new SceneObject("Player").AddComponent<Drill>().Manner = manner;
        while (!isOver && Clock.Time - roomSince < Patience)
        {
            GameLoop.Frame(1.0 / framesPerSecond);
            WatchShots();
            Watch(Hub.HeroesGroupService.Heroes);
            Watch(Hub.EnemyService.EnemiesToKill);
        }
        foreach (var fighter in fighters.Values)
            fighter.End();
        if (!isOver)
            Console.WriteLine($"{Name}, seed {seed}: {Run.DescribeStandstill()}");
    }

    void Listen()
    {
        var events = Hub.EventsService.CharacterEvents;
        events.OnAttackTimerElapsed += (attacker, _, _, _) => Of((ICharacterManager)attacker).Begin();
        events.OnCharacterAttack += attacker => Of(attacker).Strike();
        // Fire and poison go on after the attack, and an exploding enemy also hits itself.
        events.CharacterDamaged.Where(static hit => hit is { Damage: > 0, DamageType: DamageType.None, Sender: ICharacterManager } && hit.Sender != hit.Target).Subscribe(hit =>
        {
            var attacker = (ICharacterManager)hit.Sender!;
            // The hit names the projectile, except for bombs.
            var flight = hit.DamageObject?.GetComponent<Flight>()
                ?? flights.Where(f => f.Exists() && f.Bullet is { WasDestroyed: false } shot && shot.CharacterManager == attacker).MinBy(f => Away(f, hit.Target));
            if (flight is null)
                Of(attacker).Hit();
            else
                flight.HasHit = true;
        });
    }

    Fighter Of(ICharacterManager character)
    {
        if (fighters.TryGetValue(character, out var known))
            return known;
        string kind = (character.IsHero ? "hero " : "enemy ") + character.CharacterInfo.Name.Split('_')[^1];
        Tallies.TryAdd(kind, new());
        return fighters[character] = new(character, Tallies[kind]);
    }

    void WatchShots()
    {
        foreach (var child in Hub.LevelService.ActiveLevelController?.LevelChildContainer?.Children ?? [])
            if (child.GetComponent<BulletData>().Exists() && !child.GetComponent<Flight>().Exists())
            {
                flights.Add(child.SceneObject.AddComponent<Flight>());
                flights[^1].Ended = Settle;
            }
        foreach (var flight in flights)
            if (flight.Exists() && flight.IsNew)
                Follow(flight);
    }

    /// <summary>Tells the attacker that its attack was a shot.</summary>
    void Follow(Flight flight)
    {
        flight.IsNew = false;
        if (flight.Bullet?.CharacterManager is { } attacker)
            Of(attacker).Shoot();
    }

    void Settle(Flight flight)
    {
        Follow(flight);
        if (flight.Bullet?.CharacterManager is not { } attacker || flight.FindFate() is not { } fate)
            return;
        // Some bombs hurt nobody when they land, but leave a fire there.
        bool burns = flight.GetComponent<BulletData>()!.ShouldCreateDamageZone && OpponentsOf(attacker).Exists(o => Away(flight, o) < FireReach);
        Of(attacker).Tally.Count(burns ? Fate.Hit : fate);
    }

    static List<ICharacterManager> OpponentsOf(ICharacterManager one) => one.IsHero ? Hub.EnemyService.EnemiesToKill : Hub.HeroesGroupService.Heroes;

    void Watch(List<ICharacterManager> group)
    {
        foreach (var one in group)
            if (Of(one).IsFighting)
                Of(one).Watch(OpponentsOf(one).Exists(o => Of(o).IsFighting && Away(one.Root.Transform, o) < Beside), room);
    }

    static float Away(Component from, ICharacterManager to) => Vector3.Distance(from.Transform.Position, to.Root.Transform.Position);
}
