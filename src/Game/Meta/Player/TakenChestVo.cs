namespace Brakkel.Meta;

public class TakenChestVo
{
    public ChestRarity ChestRarity;
}
