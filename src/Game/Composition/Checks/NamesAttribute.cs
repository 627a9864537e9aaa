namespace Brakkel.Composition;

/// A text that names something else in the content, or a list of such texts. The content check looks whether it is there; an empty one names nothing.
[AttributeUsage(AttributeTargets.Field)]
public sealed class NamesAttribute(Named what) : Attribute
{
    public Named What => what;
}

/// What ids stand for.
public enum Named { Enemy, EnemyType, Hero, Spell, Card, Chest, Weapon, Effect, RoomMap, Text, StoreProduct }
