namespace Modules.Facebook;

/// As the network writes it.
public sealed class UserProfile
{
    public string id = "", cover = "", name = "", first_name = "", last_name = "", age_range = "", link = "", gender = "", locale = "",
        picture = "", timezone = "", updated_time = "", verified = "";
}
