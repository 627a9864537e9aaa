using System.Globalization;
using System.Text;
using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Tools.DevMenu;

/// <summary>Shows the current values of every living hero in the squad.</summary>
public class HeroInfoController : Component
{
    [Bound] UiViewHeroInfoCollection uiViewHeroInfoCollection = null!;

    protected override void WhenStarted()
    {
        var events = ServicesHub.Instance.EventsService;
        events.LevelEvents.LevelFinished.Subscribe(_ => OnLevelFinished()).AddTo(this);
        events.LevelEvents.OnLevelExit.Subscribe(_ => OnLevelFinished()).AddTo(this);
        events.CharacterEvents.CharacterDied.Where(static c => c.IsHero).Subscribe(OnCharacterDied).AddTo(this);
        events.CharacterEvents.OnSpawnHero.Subscribe(OnHeroSpawn).AddTo(this);
        ServicesHub.Instance.HeroesGroupService.Heroes.ForEach(OnHeroSpawn);
    }

    void OnHeroSpawn(ICharacterManager hero)
    {
        var view = uiViewHeroInfoCollection.AddItem();
        view.HeroManager = hero;
        view.HeroId.Text = hero.CharacterInfo is HeroInfo info ? info.Id : "";
        view.Stats.Text = GetFormattedMessage(hero);
    }

    void OnCharacterDied(ICharacterManager hero)
    {
        foreach (var view in uiViewHeroInfoCollection.GetItems().Where(v => v.HeroManager == hero).ToArray())
            uiViewHeroInfoCollection.RemoveItem(view);
    }

    void OnLevelFinished() => uiViewHeroInfoCollection.Clear();

    protected override void WhenUpdated()
    {
        foreach (var view in uiViewHeroInfoCollection.GetItems())
            if (view.HeroManager is { } hero && ServicesHub.Instance.HeroesGroupService.Heroes.Contains(hero))
                view.Stats.Text = GetFormattedMessage(hero);
    }

    static string GetFormattedMessage(ICharacterManager hero)
    {
        var stats = hero.StatsHandler;
        var text = new StringBuilder();
        text.Append(CultureInfo.InvariantCulture, $"Dmg {stats.AttackDamage}\nAttackSpeed {stats.AttackSpeed}\nMaxHealth {stats.MaxHealth}\nCurrentHealth {stats.Health}\nMovementSpeed {stats.MovementSpeed}\n");
        if (hero.Root.GetComponentInChildren<WalkingAgent>() is { } agent)
            text.Append(CultureInfo.InvariantCulture, $"NavmeshController {agent.Speed}\n");
        if ((stats as StatsHandler)?.DamageFilters.OfType<ReducerDamageFilter>().FirstOrDefault() is { } reducer)
            text.Append(CultureInfo.InvariantCulture, $"ReduceDamage in persent {reducer.PercentDamageReduce}\n");
        return text.ToString();
    }
}
