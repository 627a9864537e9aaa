using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Tests;

/// Steers the squad as a plain player would: after the nearest enemy, and out of the room once it is free.
public sealed class Guide : Component
{
    /// So near, the squad stands and fights, unless it hits nobody for a while.
    const float FightingDistance = 3.5f, Patience = 1.5f;
    /// Seconds for which anybody but the first is led.
    const float LongestLead = 8;

    readonly PointerEvent finger = new() { Position = new(Application.ScreenSize.Width / 2, Application.ScreenSize.Height * 0.16f) };
    readonly List<Vector3> way = [];
    double lastHit, nearSince, stillSince, ledSince;
    Vector3 stillAt;
    int leader;

    protected override void WhenStarted() =>
        ServicesHub.Instance.EventsService.CharacterEvents.CharacterDamaged.Where(static hit => !hit.Target.IsHero).Subscribe(_ => lastHit = Clock.Time).AddTo(this);

    protected override void WhenUpdated()
    {
        var hub = ServicesHub.Instance;
        if (hub.LevelService.ActiveLevelController is not { } level || hub.HeroesGroupService.Heroes.Count == 0)
            return;
        var goal = level.IsLevelCleared ? level.LevelExitPoint
            : hub.EnemyService.GetNearestEnemy(hub.HeroesGroupService.AveragePosition, out _)?.Root.Transform.Position ?? Vector3.Zero;
        var first = FindLeader(hub.HeroesGroupService, goal);
        bool isNear = !level.IsLevelCleared && Vector3.Distance(first, goal) < FightingDistance;
        if (!isNear)
            nearSince = Clock.Time;
        bool isThere = isNear && Clock.Time - Math.Max(lastHit, nearSince) < Patience;
        // Heroes neither see nor strike what is off the screen: if the first one there does nothing, all the others have to come.
        // Around a corner from it on both sides, they would have come already; then the first leads again.
        var from = isNear && Vector3.Distance(hub.HeroesGroupService.AveragePosition, goal) > 0.5f ? hub.HeroesGroupService.AveragePosition : first;
        Walking.FindPath(from, goal, way);
        way.Add(goal); // nobody stands in a gate, but one walks into it
        Steer(hub.EventsService.InputEvents, isThere ? default : Ahead(from));
    }

    /// One who goes through the gate takes all along, so the first is led. But he waits for those who hang behind a corner:
    /// when the squad stands still, the next one is led. So he is when the others pull the led one back again and again.
    Vector3 FindLeader(IHeroesGroupService squad, Vector3 goal)
    {
        if (Vector3.Distance(squad.AveragePosition, stillAt) > 0.5f)
            (stillAt, stillSince) = (squad.AveragePosition, Clock.Time);
        if (Clock.Time - stillSince > Patience || (leader % (squad.Heroes.Count + 1) > 0 && Clock.Time - ledSince > LongestLead))
            (leader, stillSince, ledSince) = (leader + 1, Clock.Time, Clock.Time);
        var places = squad.Heroes.Select(h => h.Root.Transform.Position);
        return leader % (squad.Heroes.Count + 1) is > 0 and var number ? places.ElementAt(number - 1) : places.MinBy(p => Vector3.DistanceSquared(p, goal));
    }

    /// Past turns that he has as good as reached.
    Vector2 Ahead(Vector3 from)
    {
        foreach (var turn in way)
            if (new Vector2(turn.X - from.X, turn.Z - from.Z) is var ahead && ahead.Length() > 0.3f)
                return Vector2.Normalize(ahead);
        return default;
    }

    /// Heroes who have just come must hear that the joystick is held.
    void Steer(InputEvents input, Vector2 direction)
    {
        if (direction == default)
            input.PointerUp(finger);
        else
            input.PointerDown(finger);
        input.ChangeDirectionJoystick(direction);
    }
}
