namespace Brakkel.Platform;

public class DelayCollectionVo
{
    public List<DelayVo> DelayVos = [];
}
