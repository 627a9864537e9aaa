namespace Brakkel.Sound;

public class SoundKeyEnumValue
{
    public string Value = "";
}
