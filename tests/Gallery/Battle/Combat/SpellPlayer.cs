using Brakkel.Composition;
using Brakkel.Core;
using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.UI;
using R3;

namespace Brakkel.Tests;

/// <summary>Picks a random spell whenever the mana is full, as the player picks one from the offered cards.</summary>
public static class SpellPlayer
{
    const float Thinks = 0.5f;

    public static void Add()
    {
        var hub = ServicesHub.Instance;
        var (squad, levels) = (hub.HeroesGroupService, hub.EventsService.LevelEvents);
        levels.OnManaLimitReached.Subscribe(_ =>
        {
            levels.ManaChangesPaused();
            Tweens.After(Thinks, () =>
            {
                uint id = squad.Cards.Keys.DefaultIfEmpty().Max() + 1;
                squad.Cards[id] = new CardVo { Id = id, CardId = DataHub.Instance.Spell.SpellsList.RandomObject()!.Id };
                squad.CardPopupType = CardPopupType.Spells;
                levels.CardPicked(id);
                levels.ManaChangesUnpaused();
            });
        });
    }
}
