namespace Brakkel.Meta;

/// What a booster does. Content names the kind.
public interface IBooster
{
    /// A new one with the same settings. Content's own is a pattern and is never used.
    IBooster Copy();
    void Use();
}
