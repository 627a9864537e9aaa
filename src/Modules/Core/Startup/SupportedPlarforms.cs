namespace Brakkel.Core;

/// <summary>The stores whose builds contain a service.</summary>
[Flags]
public enum SupportedPlarforms
{
    None = 0,
    iOS = 1,
    Google = 2,
    Huawei = 4,
    Amazon = 8,
    WebGl = 16,
    All = iOS | Google | Huawei | Amazon | WebGl,
}
