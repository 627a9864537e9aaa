namespace Modules.General.Abstraction;

/// <summary>A purchase that the store has confirmed.</summary>
public class PurchaseData(string productName, string currencyCode, string price, string transactionId, string receipt, string payload)
{
    public string ProductName => productName;
    public string CurrencyCode => currencyCode;
    public string Price => price;
    public string TransactionId => transactionId;
    public string Receipt => receipt;
    public string Payload => payload;

    public string GooglePlayJson { get; set; } = "";
    public string GooglePlaySignature { get; set; } = "";
    public string GooglePlayAppPublicKey { get; set; } = "";
    public string AmazonUserId { get; set; } = "";
}
