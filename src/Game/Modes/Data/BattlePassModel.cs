using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Modes;

/// <summary>A season of the battle pass.</summary>
public class BattlePassModel
{
    string battlePassId = "";
    [TableValue(BattlePassData.StoreProductIdSheetKey), Needed, Names(Named.StoreProduct)] string storeProductId = "";
    [TableValue(BattlePassData.OldStoreProductIdSheetKey), Names(Named.StoreProduct)] string oldStoreProductId = "";
    [TableValue(BattlePassData.DaysDurationSheetKey), AtLeast(1)] int daysDuration;
    /// <summary>The rewards that the player receives when buying the season.</summary>
    List<RewardData> permanentBattlePassRewards = [];
    List<BattlePassStep> battlePassSteps = [];
    List<BattlePassSale> battlePassSales = [];

    public string BattlePassId => battlePassId;
    public string StoreProductId => storeProductId;
    public int DaysDuration => daysDuration;
    public List<RewardData> PermanentBattlePassRewards => permanentBattlePassRewards;
    public List<BattlePassStep> BattlePassSteps => battlePassSteps;

    public BattlePassModel() { }

    public BattlePassModel(string id, SheetRow row, List<RewardData> permanentRewards, List<BattlePassStep> steps, List<BattlePassSale> sales)
    {
        battlePassId = id;
        row.Fill(this);
        permanentBattlePassRewards = permanentRewards;
        battlePassSteps = steps;
        battlePassSales = sales;
    }
    /// <summary>Returns the product that is sold today. Sales start a number of calendar days after the season has started.</summary>
    public string GetStoreProductId(DateTime startDate)
    {
        int days = (Clock.UtcNow.Date - startDate.Date).Days;
        return battlePassSales.FindLast(s => s.DayFromActivation <= days)?.ProductId ?? storeProductId;
    }
}
