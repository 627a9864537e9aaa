namespace Brakkel.Meta;

public class MeteorsSpellCardUpgrade : BaseCardUpgrade
{
    int damage;

    public int Damage => damage;
}
