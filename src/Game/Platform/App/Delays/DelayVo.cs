namespace Brakkel.Platform;

/// A point in time that outlives the program, by name. Several may bear the same.
public class DelayVo
{
    public string DelayId = "";
    /// UTC.
    public DateTime ExpiredDate;
}
