namespace Brakkel.Composition;

public static class SaveExtensions
{
    /// Whatever this changes comes into the file as a whole, or not at all: a payment and what is paid for. A save follows.
    public static void SaveTogether(this SignalBus signalBus, Action change)
    {
        signalBus.Fire(new SignalHoldSaves(true));
        try
        {
            change();
        }
        finally
        {
            signalBus.Fire(new SignalHoldSaves(false));
        }
    }
}
