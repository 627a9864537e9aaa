using Modules.General.Abstraction;

namespace Modules.Analytics;

public class PurchaseAnalyticsParametersImplementor(Dictionary<string, Func<string>> parameters) : IPurchaseAnalyticsParameters
{
    public PurchaseAnalyticsParametersImplementor() : this([]) { }

    public Dictionary<string, Func<string>> Parameters => parameters;

    public void SetParameter(string parameterName, Func<string> parameterRetrievalFunction) => parameters[parameterName] = parameterRetrievalFunction;
}
