namespace Modules.AppsFlyer;

/// <summary>The names of events and parameters that have a special meaning for AppsFlyer.</summary>
public static class ZqAppsFlyerEvents
{
    public const string
        Purchase = "af_purchase",
        ContentId = "af_content_id",
        Currency = "af_currency",
        Revenue = "af_revenue",
        TransactionId = "af_transaction_id",
        AmazonUserId = "af_amazon_user_id",
        Quantity = "af_quantity",
        Param1 = "af_param_1";
}
