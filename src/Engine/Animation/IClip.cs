namespace Brakkel.Engine;

/// A movement that an animator can play.
public interface IClip
{
    string Name { get; }
    /// In seconds, at normal speed.
    float Length { get; }
    bool Loops { get; }
    /// In the order of their times.
    IReadOnlyList<ClipEvent> Events { get; }

    /// Writes what the clip moves, as it is at a time; all else stays. With less weight than 1, a share of what was there stays too.
    void Apply(float time, IPose pose, float weight = 1);
}
