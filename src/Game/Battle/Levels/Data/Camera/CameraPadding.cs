namespace Brakkel.Battle.Levels;

public struct CameraPadding
{
    public float Left, Right, Top, Bottom;
}
