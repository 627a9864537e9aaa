namespace Brakkel.Battle.Levels;

/// <summary>Makes a level's enemies weaker by DecreaseCoefficient (0 to 1) when the player has lost the level more than CountLose times.</summary>
public class LoseDecreaseModel
{
    public int CountLose;
    public float DecreaseCoefficient;
}
