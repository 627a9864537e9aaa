using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Tools.DevMenu;

/// <summary>Shows how many characters are alive, and how many there are in total.</summary>
public class CharactersCounter : Component
{
    [Bound] Label text = null!;

    protected override void WhenStarted() => Streams.Interval(0.25f, realTime: true).Subscribe(_ => UpdateCounters()).AddTo(this);

    void UpdateCounters() => text.Text =
        $"Heroes: {Count(ServicesHub.Instance.HeroesGroupService.Heroes)}\nEnemies: {Count(ServicesHub.Instance.EnemyService.Enemies)}";

    static string Count(List<ICharacterManager> characters) => $"{characters.Count(c => !c.StatsHandler.IsDead)} / {characters.Count}";
}
