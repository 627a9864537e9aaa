namespace Brakkel.Meta;

public class HealSpellCardUpgrade : BaseCardUpgrade
{
    int health;

    public int Health => health;
}
