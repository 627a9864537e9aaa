namespace Brakkel.Engine;

/// <summary>Arranges its children from left to right.</summary>
public sealed class RowLayout : LineLayout
{
    private protected override int Along => 0;
}
