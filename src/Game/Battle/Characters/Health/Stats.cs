using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// <summary>A character's stats. Adding or subtracting them never gives negative values.</summary>
public record struct Stats
{
    const float Ceiling = 2.1474836e9f;

    public int hp, atk;
    /// <summary>The damage of a critical hit, in per cent of the normal damage.</summary>
    public int critAtk;
    /// <summary>The chance of a critical hit, in per cent.</summary>
    [Chance(100)] public float critChance;
    /// <summary>The number of attacks per second.</summary>
    public float atkSpeed;
    public float movementSpeed;
    /// <summary>The share of the damage of attacks that the character is spared, from 0 to 1.</summary>
    public float damageReduction;

    public static Stats operator +(Stats a, Stats b) => new()
    {
        hp = Math.Max(a.hp + b.hp, 0),
        atk = Math.Max(a.atk + b.atk, 0),
        critAtk = Math.Max(a.critAtk + b.critAtk, 0),
        critChance = Clamp(a.critChance + b.critChance),
        atkSpeed = Clamp(a.atkSpeed + b.atkSpeed),
        movementSpeed = Clamp(a.movementSpeed + b.movementSpeed),
        damageReduction = Clamp(a.damageReduction + b.damageReduction),
    };

    public static Stats operator -(Stats a, Stats b) => new()
    {
        hp = Math.Max(a.hp - b.hp, 0),
        atk = Math.Max(a.atk - b.atk, 0),
        critAtk = Math.Max(a.critAtk - b.critAtk, 0),
        critChance = Clamp(a.critChance - b.critChance),
        atkSpeed = Clamp(a.atkSpeed - b.atkSpeed),
        movementSpeed = Clamp(a.movementSpeed - b.movementSpeed),
        damageReduction = Clamp(a.damageReduction - b.damageReduction),
    };

    public static Stats operator *(Stats a, Stats b) => new()
    {
        hp = a.hp * b.hp,
        atk = a.atk * b.atk,
        critAtk = a.critAtk * b.critAtk,
        critChance = a.critChance * b.critChance,
        atkSpeed = a.atkSpeed * b.atkSpeed,
        movementSpeed = a.movementSpeed * b.movementSpeed,
        damageReduction = Clamp(a.damageReduction * b.damageReduction),
    };

    public static Stats operator *(Stats a, float f) => new()
    {
        hp = Numbers.Round(a.hp * f),
        atk = Numbers.Round(a.atk * f),
        critAtk = Numbers.Round(a.critAtk * f),
        critChance = a.critChance * f,
        atkSpeed = a.atkSpeed * f,
        movementSpeed = a.movementSpeed * f,
        damageReduction = Clamp(a.damageReduction * f),
    };

    /// <summary>Returns a minus b. Unlike with the minus operator, the values may be negative.</summary>
    public static Stats Difference(Stats a, Stats b) => new()
    {
        hp = a.hp - b.hp,
        atk = a.atk - b.atk,
        critAtk = a.critAtk - b.critAtk,
        critChance = a.critChance - b.critChance,
        atkSpeed = a.atkSpeed - b.atkSpeed,
        movementSpeed = a.movementSpeed - b.movementSpeed,
        damageReduction = a.damageReduction - b.damageReduction,
    };

    static float Clamp(float value) => Math.Clamp(value, 0, Ceiling);
}
