using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Campaign;

/// <summary>What became of all attacks of one kind of hero or enemy, and how long it stood idle beside an opponent.</summary>
sealed class Tally
{
    readonly int[] fates = new int[Enum.GetValues<Fate>().Length];
    /// <summary>The attacks that have begun, and those of them that began beside the picture. They include summoning, which has no fate.</summary>
    int begun, unseen;
    /// <summary>In seconds.</summary>
    double beside, idle, longest;
    string longestRoom = "";

    public bool IsEmpty => begun == 0;

    public static string Heading => $"{"attacks",8}{string.Concat(Enum.GetNames<Fate>().Select(static f => $"{f,10}"))}{"unseen",10}{"idle",9}  longest";

    /// <summary>Counts an attack that begins at this place.</summary>
    public void Begin(Vector3 place)
    {
        begun++;
        if (!Camera.Shows(place))
            unseen++;
    }

    public void Count(Fate fate) => fates[(int)fate]++;

    /// <summary>Counts a frame beside an opponent, after this number of idle seconds.</summary>
    public void Watch(double idleSeconds, string room)
    {
        beside += Clock.Delta;
        if (idleSeconds > 0)
            idle += Clock.Delta;
        if (idleSeconds > longest)
            (longest, longestRoom) = (idleSeconds, room);
    }

    public override string ToString()
    {
        int attacks = fates.Sum();
        return $"{attacks,8}{string.Concat(fates.Select(f => $"{(double)f / Math.Max(attacks, 1),10:0.0 %}"))}{(double)unseen / begun,10:0.0 %}"
            + $"{idle / Math.Max(beside, 1),9:0.0 %}{(longest > 0 ? $"  {longest:0} s in {longestRoom}" : "")}";
    }
}
