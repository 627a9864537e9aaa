using System.Diagnostics.CodeAnalysis;
using Brakkel.Engine;

namespace Brakkel.Core;

public static class ObjectExtension
{
    /// Also for what has been destroyed.
    public static bool IsNull([NotNullWhen(false)] this object? obj) => !obj.Exists();
}
