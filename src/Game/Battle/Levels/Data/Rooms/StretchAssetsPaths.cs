namespace Brakkel.Battle.Levels;

public class StretchAssetsPaths
{
    public string[] cap = [], fill = [];
}
