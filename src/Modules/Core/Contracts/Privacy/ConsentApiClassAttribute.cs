namespace Modules.General.Abstraction.Privacy;

[AttributeUsage(AttributeTargets.Class)]
public sealed class ConsentApiClassAttribute : Attribute;
