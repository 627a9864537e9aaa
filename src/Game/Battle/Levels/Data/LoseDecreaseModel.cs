namespace Brakkel.Battle.Levels;

/// After more than so many losses the enemies of a level are weaker by this part.
public class LoseDecreaseModel
{
    public int CountLose;
    public float DecreaseCoefficient;
}
