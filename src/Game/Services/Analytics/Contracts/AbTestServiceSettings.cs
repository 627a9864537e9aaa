using Modules.General;
using Modules.General.Abstraction;

namespace Brakkel.Analytics;

public class AbTestServiceSettings : IAbTestServiceSettings
{
    readonly Dictionary<Type, IAbTestData> testsData = [];

    /// Begins with the records that the modules need.
    public AbTestServiceSettings()
    {
        foreach (var type in RequiredAbDataStorage.Instance.GetAllTestDataTypes())
            if (type is not null)
                testsData.Add(type, (IAbTestData)Activator.CreateInstance(type)!);
    }

    public string ProjectName { get; set; } = "";
    public int ManifestRequestingTimeout { get; set; } = 3;
    public Dictionary<Type, IAbTestData> TestsData => testsData;

    /// What is set joins the others; a record takes the place of one of its class.
    public IAbTestData[] TestData
    {
        get => [.. testsData.Values];
        set
        {
            foreach (var data in value)
                testsData[data.GetType()] = data;
        }
    }
}
