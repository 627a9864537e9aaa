namespace Brakkel.Meta;

public class SquadCardUpgrade : BaseCardUpgrade
{
    public int Health, Damage;
}
