using Modules.General.Abstraction;

namespace Brakkel.AbTests;

public interface IAbTestManifest : IAbTestManifestInfo
{
    void PopulateTestsData(Dictionary<Type, IAbTestData> testsData);
}
