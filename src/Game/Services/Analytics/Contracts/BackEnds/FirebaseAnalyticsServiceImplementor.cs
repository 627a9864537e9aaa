using Brakkel.Analytics;

namespace Modules.Firebase;

public class FirebaseAnalyticsServiceImplementor(ZqFirebaseSettings settings) : AbsentBackEnd
{
    public ZqFirebaseSettings Settings => settings;
}
