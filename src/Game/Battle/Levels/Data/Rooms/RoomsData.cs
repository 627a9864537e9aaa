using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

public class RoomsData : DataAsset
{
    public string[] mapsPaths = [];
}
