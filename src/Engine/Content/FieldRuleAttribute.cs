namespace Brakkel.Engine;

/// What a field of content may hold, said beside it. The content check asks it wherever a file fills the field;
/// tables ask it in the game, too, and leave out a row with a wrong value.
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public abstract class FieldRuleAttribute : Attribute
{
    /// It can only be answered when all content has been read, so only the content check asks, and the value stays.
    public virtual bool IsLate => false;

    /// What is wrong with a value, null where nothing is. Of lists and maps each value is asked for.
    public abstract string? FindFault(object value);
}
