namespace Brakkel.Engine;

/// Makes its object as large as its content asks for.
public sealed class ContentFitter : Component
{
    public bool FitsWidth { get; set; }
    public bool FitsHeight { get; set; }
}
