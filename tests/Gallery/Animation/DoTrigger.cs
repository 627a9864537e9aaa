using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Sets a trigger of the animator and waits for some seconds.</summary>
sealed class DoTrigger : TreeTask
{
    string trigger = "";
    float seconds = 1;
    double end;

    protected override void WhenStarted()
    {
        GetComponent<Animator>().SetTrigger(trigger);
        end = Clock.Time + seconds;
    }

    protected override TreeStatus Tick() => Clock.Time < end ? TreeStatus.Running : TreeStatus.Success;
}
