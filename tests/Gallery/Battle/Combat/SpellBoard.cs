using Brakkel.Battle.Combat;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>A button for each spell, above the squad's mana. The number keys cast the spells, too.</summary>
sealed class SpellBoard : Component
{
    const float Top = 1670;

    static List<SpellBase> Cards => DataHub.Instance.Spell.SpellsList;
    public static HeroSpellsController Spells => (HeroSpellsController)ServicesHub.Instance.LevelService.ActiveLevelController!.UltimateController!;

    public static void Add() => Add(new(Page.Open("Spells"), Top));

    public static void Add(Tray tray)
    {
        foreach (var spell in Cards)
            tray.Add(spell.Id, spell.Icon, () => Cast(spell.Id));
        Scenery.Instantiate(Screens.Find("battle")!, RectTransform.New("Canvas").SceneObject.AddComponent<Canvas>().Transform);
        new SceneObject("Keys").AddComponent<SpellBoard>();
    }

    protected override void WhenUpdated()
    {
        for (int i = 0; i < Cards.Count; i++)
            if (Input.IsPressed(Key.One + i))
                Cast(Cards[i].Id);
    }

    public static void Cast(string spell) => Spells.UseSpell(spell);
}
