using Brakkel.Battle.Characters;
using Brakkel.Battle.Effects;
using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.Composition;

/// <summary>Creates each hero and each enemy once, as a battle does, and checks that every squad buff has a handler.</summary>
sealed class CharacterCheck
{
    readonly ServicesHub hub = new();
    readonly SquadBuffFactory handlers;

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
            ContentReport.Look(enemies.GetInfoPath(id) + ".json", () => hub.AssetServices.Enemy.InstantiateEnemy(id, place.Transform, default));
        foreach (string id in heroes.AllIds)
            ContentReport.Look(heroes.GetInfo(id)!.Name, () => MakeHero(heroes.GetInfo(id)!, place.Transform));
        Scenery.DestroyNow(place);
    }

    void MakeHero(HeroInfo hero, Transform place)
    {
        hub.AssetServices.Hero.InstantiateCurrentHero(place, hero.BaseStats, hero);
        if (hero.SquadBuffData is not { } buff)
            return;
        foreach (var level in buff.BuffsInfo)
            if (!handlers.Knows(level.GetType()))
                ContentReport.Mistake(buff.Name, $"level {level.Level}", $"Nobody gives a {level.GetType().Name}.");
    }
}
