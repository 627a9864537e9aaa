using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Tests;
using R3;

namespace Brakkel.Campaign;

/// <summary>
/// Steers the squad in a fixed manner while it fights, so that the same battles can be compared under two conditions. The rest of the time,
/// <see cref="Guide"/> leads it.
/// </summary>
sealed class Drill : Component
{
    /// <summary>The squad fights in its manner while an enemy is within this distance, and has been hit within this number of seconds.</summary>
    const float FightingDistance = 6, Patience = 5;

    Guide guide = null!;
    double lastHit;

    public Manner Manner { get; set; }

    protected override void WhenStarted()
    {
        guide = SceneObject.AddComponent<Guide>();
        ServicesHub.Instance.EventsService.CharacterEvents.CharacterDamaged.Where(static hit => !hit.Target.IsHero).Subscribe(_ => lastHit = Clock.Time).AddTo(this);
    }

    protected override void WhenUpdated()
    {
        var hub = ServicesHub.Instance;
        var squad = hub.HeroesGroupService.AveragePosition;
        guide.IsOn = Clock.Time - lastHit > Patience || hub.EnemyService.GetNearestEnemy(squad, out float distance) is null || distance > FightingDistance;
        if (guide.IsOn)
            return;
        Steering.Push(Manner switch
        {
            Manner.Walks => Way((float)Clock.Time * 2),
            // The squad presses against the wall, rests, and presses again.
            Manner.Leans when Clock.Time % 3 < 1 => FindWall(squad),
            _ => default,
        });
    }

    static Vector2 Way(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));

    /// <summary>Returns the direction to the nearest place where nobody can walk.</summary>
    static Vector2 FindWall(Vector3 squad)
    {
        const int ways = 16, farthest = 20;
        for (int distance = 1; distance < farthest; distance++)
            for (int i = 0; i < ways; i++)
                if (Way(i * MathF.Tau / ways) is var way && Walking.Distance(squad + new Vector3(way.X, 0, way.Y) * distance) > 0.4f)
                    return way;
        return default;
    }
}
