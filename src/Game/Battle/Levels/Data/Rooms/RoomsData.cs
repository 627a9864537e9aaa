using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// All rooms there are, for the testers' menu.
public class RoomsData : DataAsset
{
    public string[] mapsPaths = [.. ContentFiles.Below("Maps")];
}
