namespace Brakkel.Engine;

/// How something stands right now: what clips write into, one after the other.
public interface IPose
{
    /// Back to how it was built.
    void Rest();

    /// Takes on a share of another pose of the same kind, from 0 to 1.
    void Mix(IPose other, float share);

    /// A second one for the same thing, to work with for a moment. Others may get the same one.
    IPose Another();
}
