namespace Brakkel.Meta;

public class BoosterCollectionVo
{
    public List<BoosterVo> BoosterVos = [];
}
