namespace Brakkel.Modes;

public class EventCompletionInfo
{
    public int TimesCompleted;
}
