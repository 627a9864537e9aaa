namespace Brakkel.Engine;

/// Catches the pointer and shows nothing: what can be pressed is larger than it looks.
sealed class TouchArea : Graphic
{
    protected internal override void Draw(Brush brush) { }
}
