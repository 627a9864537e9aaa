namespace Brakkel.Engine;

/// <summary>Arranges its children from top to bottom.</summary>
public sealed class ColumnLayout : LineLayout
{
    private protected override int Along => 1;
}
