using Brakkel.Battle.Levels;
using Brakkel.Engine;

namespace Brakkel.Composition;

public sealed class LevelAssetService : AssetServiceBase
{
    public LevelController? InstantiateLevel(string path, Transform? parent) => Instantiate<LevelController>(path, parent);
}
