namespace Modules.Facebook;

/// <summary>The profile of a player, with the field names that Facebook uses.</summary>
public sealed class UserProfile
{
    public string id = "", cover = "", name = "", first_name = "", last_name = "", age_range = "", link = "", gender = "", locale = "",
        picture = "", timezone = "", updated_time = "", verified = "";
}
