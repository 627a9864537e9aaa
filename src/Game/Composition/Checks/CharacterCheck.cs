using Brakkel.Battle.Characters;
using Brakkel.Battle.Effects;
using Brakkel.Core;
using Brakkel.Engine;
using Brakkel.Helpers;
using Brakkel.Meta;

namespace Brakkel.Composition;

/// Makes each hero and each enemy once, as a battle does, and looks whether the squad's bonuses can be given and told.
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
            ContentReport.Look(enemies.GetInfoPath(id) + ".json", () => hub.AssetServices.Enemy.InstantiateEnemy(id, place.Transform, default));
        foreach (string id in heroes.AllIds)
            ContentReport.Look(heroes.GetInfo(id)!.Name, () => MakeHero(hub, heroes.GetInfo(id)!, place.Transform));
        Scenery.DestroyNow(place);
    }

    static void MakeHero(ServicesHub hub, HeroInfo hero, Transform place)
    {
        hub.AssetServices.Hero.InstantiateCurrentHero(place, hero.BaseStats, hero);
        if (hero.SquadBuffData is not { } buff)
            return;
        var handlers = new SquadBuffFactory();
        foreach (var level in buff.BuffsInfo)
            if (!handlers.Knows(level.GetType()))
                ContentReport.Mistake(buff.Name, $"level {level.Level}", $"Nobody gives a {level.GetType().Name}.");
        var english = Assets.Load<string>("Languages/English")!;
        foreach (string key in (string[])[buff.Id, buff.Id + "_card"])
            if (!english.Contains($"\"{key}\":", StringComparison.Ordinal))
                ContentReport.Mistake(buff.Name, "id", $"There is no text '{key}'.");
    }
}
