namespace Brakkel.Commerce;

public class CountMinMaxData
{
    public int Min, Max;
}
