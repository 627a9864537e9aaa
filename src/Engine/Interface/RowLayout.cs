namespace Brakkel.Engine;

/// Children from left to right.
public sealed class RowLayout : LayoutGroup;
