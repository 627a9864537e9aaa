using Brakkel.Engine;
using Modules.General.Utilities;
using Modules.Platform;

namespace Brakkel.Tests;

public class DeviceInfoTests : GameTest
{
    public DeviceInfoTests()
    {
        DataClasses.Register(typeof(BuildSettings).Assembly);
    }

    [Fact]
    public async Task The_device_id_is_a_hash_that_outlives_the_preferences()
    {
        string id = await DeviceInfo.RequestDeviceIdAsync(10);
        Assert.Equal(HashUtilities.Sha1Hash(DeviceInfo.UUID + BuildSettings.DeviceIdHashSalt), id);
        Assert.Equal(32, BuildSettings.DeviceIdHashSalt.Length);
        Assert.Equal(id, CustomPlayerPrefs.GetString("deviceIdKey"));

        CustomPlayerPrefs.DeleteAll();
        ResetGame();
        Assert.Equal(id, await DeviceInfo.RequestDeviceIdAsync(10));

        CustomPlayerPrefs.SetString("deviceIdKey", "kept");
        CustomPlayerPrefs.Save();
        ResetGame();
        DeviceInfo.RequestDeviceId(stored => Assert.Equal("kept", stored));
    }

    [Fact]
    public void The_build_is_described_by_a_file_that_may_be_missing() => Assert.Equal("", BuildInfo.GetInfoByKey(BuildInfo.BranchKey));
}
