using Brakkel.Meta;
using Brakkel.Platform;
using Modules.Injection;
using Newtonsoft.Json;

namespace Brakkel.Composition;

/// <summary>Binds the steps that update old saves to the current format, oldest first. There are none yet.</summary>
public sealed class DataMigrationInstaller : Installer
{
    readonly IMigrationStep[] steps = [];

    protected override void InstallBindings() =>
        Container.Single(() => new DataMigration(steps, typeof(GameDataVo), Container.Resolve<JsonSerializerSettings>()));
}
