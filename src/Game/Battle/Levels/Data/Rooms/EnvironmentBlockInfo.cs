namespace Brakkel.Battle.Levels;

public class EnvironmentBlockInfo
{
    public int sizeX = 1, sizeY = 1;
}
