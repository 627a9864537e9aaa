using Brakkel.Engine;

namespace Brakkel.Composition;

public class LoadingHintsData : DataAsset
{
    [Names(Named.Text)] List<string> hintsMessagesIds = [];
    /// <summary>The seconds between two hints.</summary>
    float changeTime = 5;

    public List<string> HintsMessagesIds => hintsMessagesIds;
    public float ChangeTime => changeTime;
}
