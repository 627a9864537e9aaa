using Brakkel.Meta;
using Brakkel.Platform;
using Modules.Injection;
using Newtonsoft.Json;

namespace Brakkel.Composition;

/// The steps that bring old save records up to date, the oldest first. There are none yet.
public sealed class DataMigrationInstaller : Installer
{
    readonly IMigrationStep[] steps = [];

    protected override void InstallBindings() =>
        Container.Single(() => new DataMigration(steps, typeof(GameDataVo), Container.Resolve<JsonSerializerSettings>()));
}
