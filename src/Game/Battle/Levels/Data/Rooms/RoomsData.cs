using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>The maps of all existing rooms, for the testers' menu.</summary>
public class RoomsData : DataAsset
{
    public string[] mapsPaths = [.. ContentFiles.Below("Maps")];
}
