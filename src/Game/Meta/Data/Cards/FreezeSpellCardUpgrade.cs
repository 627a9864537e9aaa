namespace Brakkel.Meta;

public class FreezeSpellCardUpgrade : BaseCardUpgrade
{
    int time;

    public int Time => time;
}
