using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// <summary>Reduces the damage of every hit by a percentage.</summary>
public sealed class ReducerDamageFilter(float percentDamageReduce = 0) : IDamageFilter
{
    public float PercentDamageReduce => percentDamageReduce;

    public void FilterDamage(int currentHealth, ref int damage) => damage -= Numbers.Round(percentDamageReduce * 0.01 * damage);
}
