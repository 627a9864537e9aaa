using System.Diagnostics.CodeAnalysis;
using Brakkel.Engine;

namespace Brakkel.Core;

public static class ObjectExtension
{
    /// <summary>Whether the object is null or destroyed.</summary>
    public static bool IsNull([NotNullWhen(false)] this object? obj) => !obj.Exists();
}
