using Brakkel.Battle.Characters;
using Brakkel.Battle.Effects;
using Brakkel.Engine;
using Brakkel.Helpers;
using Brakkel.Meta;

namespace Brakkel.Composition;

/// Makes each hero and each enemy once, as a battle does, and looks whether cards and the squad's bonuses can be given and told.
sealed class CharacterCheck
{
    readonly ServicesHub hub = new();
    readonly SquadBuffFactory handlers;
    readonly HashSet<string> texts = IdCheck.Texts();

    CharacterCheck()
    {
        hub.Init(hub, new Player());
        hub.Player.SetLoadedData(new());
        handlers = new();
    }

    public static void Run() => new CharacterCheck().MakeAll();

    void MakeAll()
    {
        var place = new SceneObject("Line-up");
        SceneObjectPool.InitWithParent(place.Transform);
        var (heroes, enemies) = (DataHub.Instance.Heroes, DataHub.Instance.Enemies);
        foreach (string id in enemies.Ids)
            ContentReport.Look(enemies.GetInfoPath(id) + ".json", () =>
            {
                hub.AssetServices.Enemy.InstantiateEnemy(id, place.Transform, default);
                CheckHealth(enemies.GetEnemyInfo(id)!);
            });
        foreach (string id in heroes.AllIds)
            ContentReport.Look(heroes.GetInfo(id)!.Name, () => MakeHero(heroes.GetInfo(id)!, place.Transform));
        foreach (string id in DataHub.Instance.Spell.GetCardsInfoAsDictionary().Keys)
            CheckCard(id);
        Scenery.DestroyNow(place);
    }

    static void CheckHealth(CharacterInfo character)
    {
        if (character.BaseStats.hp <= 0)
            ContentReport.Mistake(character.Name, "baseStats", "Has no health. Is there a row in the balance table?");
    }

    void MakeHero(HeroInfo hero, Transform place)
    {
        hub.AssetServices.Hero.InstantiateCurrentHero(place, hero.BaseStats, hero);
        CheckHealth(hero);
        CheckCard(hero.Id);
        if (hero.SquadBuffData is not { } buff)
            return;
        foreach (var level in buff.BuffsInfo)
            if (!handlers.Knows(level.GetType()))
                ContentReport.Mistake(buff.Name, $"level {level.Level}", $"Nobody gives a {level.GetType().Name}.");
        CheckTexts(buff.Name, buff.Id, buff.Id + "_card");
    }

    void CheckCard(string id) => CheckTexts(id, id + "_card_title", id + "_CardDescription");

    void CheckTexts(string owner, params string[] keys)
    {
        foreach (string key in keys)
            if (!texts.Contains(key))
                ContentReport.Mistake(owner, "", $"There is no text '{key}'.");
    }
}
