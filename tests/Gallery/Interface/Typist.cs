using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Writes the words of its label again and again, letter by letter.</summary>
sealed class Typist : Component
{
    const float Pace = 30, Rest = 3;
    double begun;

    protected override void WhenStarted() => begun = Clock.RealTime;

    protected override void WhenUpdated()
    {
        var label = this.GetComponent<Label>()!;
        double time = Clock.RealTime - begun;
        label.VisibleLetters = (int)(time * Pace);
        if (time > label.LetterCount / Pace + Rest)
            begun = Clock.RealTime;
    }
}
