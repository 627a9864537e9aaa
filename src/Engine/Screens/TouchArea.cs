namespace Brakkel.Engine;

/// <summary>An invisible area that catches the pointer, for example in the margin around a button or between the lines of a scroll area.</summary>
sealed class TouchArea : Graphic
{
    protected internal override void Draw(Brush brush) { }
}
