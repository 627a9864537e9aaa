using Modules.Gpgs.Social;

namespace Modules.Gpgs;

public interface IUserProfileGpgs : IUserProfile;
