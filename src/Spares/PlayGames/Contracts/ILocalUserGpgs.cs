using Modules.Gpgs.Social;

namespace Modules.Gpgs;

public interface ILocalUserGpgs : ILocalUser;
