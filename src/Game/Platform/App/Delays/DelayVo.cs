namespace Brakkel.Platform;

/// <summary>A named point in time that is saved. Several delays can have the same name.</summary>
public class DelayVo
{
    public string DelayId = "";
    /// <summary>In UTC.</summary>
    public DateTime ExpiredDate;
}
