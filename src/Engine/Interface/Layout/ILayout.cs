namespace Brakkel.Engine;

/// A component that governs sizes and places.
interface ILayout
{
    Transform Transform { get; }

    /// Axis 0 is the width. Unless forced, what has come out as the last time is left where it is now.
    void Arrange(int axis, bool isForced);
}
