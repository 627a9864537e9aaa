using Brakkel.Battle.Characters;
using Brakkel.Engine;
using R3;

namespace Brakkel.Composition;

public sealed class HeroAssetService : AssetServiceBase
{
    const string HeroTemplate = "Prefabs/CharacterPrefabs/HeroPrefab";

    /// <summary>Creates a hero with its skin. It becomes active in the next frame, so that the caller can place it first.</summary>
    public HeroManager? InstantiateCurrentHero(Transform? parent, Stats heroStats, HeroInfo info)
    {
        var root = Instantiate(HeroTemplate, parent);
        (root.Name, root.Layer) = ("Hero", LayerManager.PlayerLayer);
        var hero = root.GetComponent<HeroManager>();
        if (hero is not null)
        {
            hero.Initialize(info, Instantiate<SkinHandler>(AssetPaths.Heroes.GetSkinPath(info.Id), root.Transform)!, heroStats);
            Streams.NextFrame().Subscribe(_ => hero.Enable());
        }
        else
            Log.Error("Can't create Hero id = " + info.Id);
        root.IsActive = false;
        return hero;
    }

    /// <summary>Creates a mark on the ground that is as large as the revived squad. The game never shows it.</summary>
    public SceneObject InstantiateTargetPoint(Transform? parent) => Instantiate(AssetPaths.Common.GetCommonObjectPath(AssetPaths.Common.HeroesTargetPoint), parent);

    public HeroSlotPoint? InstantiateHeroPoint(Transform? parent) => Instantiate<HeroSlotPoint>(AssetPaths.Common.GetCommonObjectPath(AssetPaths.Common.HeroSlotPoint), parent);
}
