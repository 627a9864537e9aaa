namespace Brakkel.Engine;

/// How something stands right now: what clips write into, one after the other.
public interface IPose
{
    /// Back to how it was built.
    void Rest();

    /// Takes on a share of another pose of the same kind, from 0 to 1.
    void Mix(IPose other, float share);

    /// Another one for the same thing, at rest.
    IPose Another();
}
