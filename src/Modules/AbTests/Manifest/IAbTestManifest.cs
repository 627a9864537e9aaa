using Modules.General.Abstraction;

namespace Modules.AbTests;

public interface IAbTestManifest : IAbTestManifestInfo
{
    void PopulateTestsData(Dictionary<Type, IAbTestData> testsData);
}
