namespace Brakkel.Battle.Levels;

/// <summary>The size and properties of a kind of block.</summary>
public class BlockInfo
{
    public int sizeX = 1;
    public int sizeY = 1;
    public int sizeZ = 1;
    public BlockType type = BlockType.Simple;
    public bool extraSettings;
    public bool isWalkable;
    public bool useNoiseForRandom;
    public bool forceZeroRotation;
    public string edgeBlock = "";
    public bool checkAo;
    public string[] similarBlocks = [];
    public bool hidden;
    public bool forceReplace;
    public bool singleton;
}
