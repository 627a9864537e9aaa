namespace Modules.General.Abstraction;

/// What goes with every report of a purchase; each value is asked for when the report is made.
public interface IPurchaseAnalyticsParameters
{
    Dictionary<string, Func<string>> Parameters { get; }
    void SetParameter(string parameterName, Func<string> parameterRetrievalFunction);
}
