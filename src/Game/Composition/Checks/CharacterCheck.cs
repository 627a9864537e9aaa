using Brakkel.Battle.Characters;
using Brakkel.Battle.Effects;
using Brakkel.Core;
using Brakkel.Engine;
using Brakkel.Helpers;
using Brakkel.Meta;

namespace Brakkel.Composition;

/// Makes each hero and each enemy once, as a battle does, and looks whether cards and the squad's bonuses can be given and told.
static class CharacterCheck
{
    public static void Run()
    {
        var hub = new ServicesHub();
        hub.Init(hub, new Player());
        hub.Player.SetLoadedData(new());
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
            ContentReport.Look(heroes.GetInfo(id)!.Name, () => MakeHero(hub, heroes.GetInfo(id)!, place.Transform));
        foreach (string id in DataHub.Instance.Spell.GetCardsInfoAsDictionary().Keys)
            CheckCard(id);
        Scenery.DestroyNow(place);
    }

    static void CheckHealth(CharacterInfo character)
    {
        if (character.BaseStats.hp <= 0)
            ContentReport.Mistake(character.Name, "baseStats", "Has no health. Is there a row in the balance table?");
    }

    static void MakeHero(ServicesHub hub, HeroInfo hero, Transform place)
    {
        hub.AssetServices.Hero.InstantiateCurrentHero(place, hero.BaseStats, hero);
        CheckHealth(hero);
        CheckCard(hero.Id);
        if (hero.SquadBuffData is not { } buff)
            return;
        var handlers = new SquadBuffFactory();
        foreach (var level in buff.BuffsInfo)
            if (!handlers.Knows(level.GetType()))
                ContentReport.Mistake(buff.Name, $"level {level.Level}", $"Nobody gives a {level.GetType().Name}.");
        CheckTexts(buff.Name, buff.Id, buff.Id + "_card");
    }

    static void CheckCard(string id) => CheckTexts(id, id + "_card_title", id + "_CardDescription");

    static void CheckTexts(string owner, params string[] keys)
    {
        string english = Assets.Load<string>("Languages/English")!;
        foreach (string key in keys)
            if (!english.Contains($"\"{key}\":", StringComparison.Ordinal))
                ContentReport.Mistake(owner, "", $"There is no text '{key}'.");
    }
}
