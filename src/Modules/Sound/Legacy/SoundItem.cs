namespace Modules.Sound.Legacy;

/// A sound by its name, with one or more clips to choose from.
public class SoundItem
{
    const float MIN_TIME_BETWEEN_PLAY_CALLS = 0.05f;

    public string Name = "";
    public SoundLoopMode Loop;
    public int loopSequenceCount;
    /// Otherwise it outlives the scene.
    public bool DestroyOnLoad = true;
    public float Volume = 1;
    public SoundPickSubItemMode SubItemPickMode = SoundPickSubItemMode.RandomNotSameTwice;
    /// No limit at 0. Beyond it the oldest gives way, or the new one is left out.
    public int MaxInstanceCount;
    public bool SkipWhenExeeded;
    public float Delay;
    /// Seconds after which it begins anew while it fades out; never at 0.
    public float OverlapTime;
    public float MinTimeBetweenPlays = MIN_TIME_BETWEEN_PLAY_CALLS;
    public bool overrideAudioSourceSettings;
    public float audioSource_MinDistance = 1;
    public float audioSource_MaxDistance = 500;
    /// No wait below 0.
    public float delayBetweenSubItemsInSequence = -1;
    public SoundSettings? SoundSettingsOverride;
    public SoundSubItem[] subItems = [];

    internal int lastChosen = -1;
    internal double lastPlayedTime = -1;

    public SoundsCategory Category { get; private set; } = null!;

    public void Initialize(SoundsCategory categ)
    {
        Category = categ;
        foreach (var subItem in subItems)
            subItem.Initialize(this);
        ComputeNormalizedProbability();
    }

    public void ComputeNormalizedProbability()
    {
        float total = 0;
        foreach (var subItem in subItems)
            subItem.SummedProbability = total += subItem.Probability;
        foreach (var subItem in subItems)
            subItem.SummedProbability /= total;
    }

    public void ResetLastChosen() => lastChosen = -1;

    /// Null where there is nothing to choose.
    public SoundSubItem? ChooseSubItems(SoundPickSubItemMode pickMode)
    {
        if (subItems.Length == 0 || subItems.Length > 1 && pickMode == SoundPickSubItemMode.Disabled)
            return null;
        lastChosen = subItems.Length == 1 ? 0 : pickMode switch
        {
            SoundPickSubItemMode.Random => ChooseRandomSubitem(allowSameElementTwiceInRow: true),
            SoundPickSubItemMode.RandomNotSameTwice => ChooseRandomSubitem(allowSameElementTwiceInRow: false),
            _ => ChooseNextSubItem(subItems.Length),
        };
        return subItems[lastChosen];
    }

    int ChooseNextSubItem(int length) => (lastChosen + 1) % length;

    int ChooseRandomSubitem(bool allowSameElementTwiceInRow)
    {
        int left = allowSameElementTwiceInRow ? -1 : lastChosen;
        // The one that is left out takes its share of the chances with it.
        float share = left < 0 ? 0 : subItems[left].SummedProbability - (left == 0 ? 0 : subItems[left - 1].SummedProbability);
        float draw = SoundsManager.Lots.Range(0, 1 - share);
        // Where no other has a chance, it comes again.
        bool isAlone = share == 1;
        int last = subItems.Length - 1 == left && !isAlone ? left - 1 : subItems.Length - 1;
        for (int i = 0; i < last; i++)
            if ((i != left || isAlone) && draw < subItems[i].SummedProbability - (left >= 0 && i > left ? share : 0))
                return i;
        return last;
    }
}
