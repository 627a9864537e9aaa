namespace Brakkel.Battle.Effects;

/// <summary>Holds the handler for each kind of squad buff.</summary>
public sealed class SquadBuffFactory
{
    readonly Dictionary<Type, ISquadBuffHandler> squadBuffHandlers = [];

    public SquadBuffFactory()
    {
        squadBuffHandlers[typeof(ShamanSquadBuff)] = new ShamanSquadBuffHandler();
        squadBuffHandlers[typeof(SpearmanSquadBuff)] = new SpearmanSquadBuffHandler();
        squadBuffHandlers[typeof(WizardSquadBuff)] = new WizardSquadBuffHandler();
        squadBuffHandlers[typeof(WarriorSquadBuff)] = new WarriorSquadBuffHandler();
        squadBuffHandlers[typeof(ArcherSquadBuff)] = new ArcherSquadBuffHandler();
        squadBuffHandlers[typeof(HammerSquadBuff)] = new HammerSquadBuffHandler();
        squadBuffHandlers[typeof(IceWizardSquadBuff)] = new IceWizardSquadBuffHandler();
        squadBuffHandlers[typeof(VikingSquadBuff)] = new VikingSquadBuffHandler();
        squadBuffHandlers[typeof(BomberSquadBuff)] = new BomberSquadBuffHandler();
        squadBuffHandlers[typeof(RobberSquadBuff)] = new RobberSquadBuffHandler();
        squadBuffHandlers[typeof(TreantSquadBuff)] = new TreantSquadBuffHandler();
        squadBuffHandlers[typeof(FaunSquadBuff)] = new FaunSquadBuffHandler();
        squadBuffHandlers[typeof(FrostFoxSquadBuff)] = new FrostFoxSquadBuffHandler();
        squadBuffHandlers[typeof(GnomeBomberSquadBuff)] = new GnomeBomberSquadHandler();
        squadBuffHandlers[typeof(WitchSquadBuff)] = new WitchSquadBuffHandler();
        squadBuffHandlers[typeof(FatmanSquadBuff)] = new FatmanSquadBuffHandler();
        squadBuffHandlers[typeof(CrossbowSquadBuff)] = new CrossbowSquadBuffHandler();
    }

    public bool Knows(Type kind) => squadBuffHandlers.ContainsKey(kind);
    public ISquadBuffHandler GetSquadBuffHandler(Type kind) => squadBuffHandlers[kind];

    public void ResetHandlers()
    {
        foreach (var handler in squadBuffHandlers.Values)
            handler.Reset();
    }
}
