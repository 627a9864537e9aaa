using Brakkel.Battle.Combat;
using Brakkel.Meta;
using R3;

namespace Brakkel.Events;

/// <summary>The events of the card collection, and of spells picked in a battle.</summary>
public sealed class CardEvents
{
    readonly Subject<CardData> onCardUpdated = new();
    readonly Subject<SpellBase> onSpellSelected = new();
    readonly Subject<Unit> onCardUpgradeProgressBarStared = new();
    readonly Subject<CardVo> onAddNewCard = new();
    readonly Subject<CardVo> canUpgradeCard = new();

    public Observable<CardData> CardUpdated => onCardUpdated.AsObservable();
    public void UpdateCardData(CardData cardData) => onCardUpdated.OnNext(cardData);

    public Observable<SpellBase> OnSpellCardPicked => onSpellSelected.AsObservable();
    public void PickedSpellCard(SpellBase spellBase) => onSpellSelected.OnNext(spellBase);

    public Observable<Unit> OnCardUpgradeProgressBarStared => onCardUpgradeProgressBarStared.AsObservable();
    public void CardUpgradeProgressBarStared() => onCardUpgradeProgressBarStared.OnNext(Unit.Default);

    public Observable<CardVo> OnAddNewCard => onAddNewCard.AsObservable();
    public void AddNewCard(CardVo cardVo) => onAddNewCard.OnNext(cardVo);

    public Observable<CardVo> OnCardCanUpgraded => canUpgradeCard.AsObservable();
    public void CardCanBeUpgraded(CardVo cardVo) => canUpgradeCard.OnNext(cardVo);
}
