namespace Brakkel.Battle.Levels;

public class FreeFormAssetsPaths
{
    public string[] corner = [], cornerIn = [], straight = [], fill = [];
}
