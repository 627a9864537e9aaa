using Modules.Adverts;

namespace Brakkel.Ads;

public class AdsNecessaryInfoServiceCustomImplementation(AdManagerProvider adManagerProvider) : AdsNecessaryInfoServiceImplementation
{
    public AdManagerProvider AdManagerProvider => adManagerProvider;
}
