namespace Brakkel.Engine;

/// Children from top to bottom.
public sealed class ColumnLayout : LayoutGroup;
