using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Battle.Effects;

/// The status effects that act on one character. They come as patterns; each that is added is a copy of its own,
/// which lives until it expires, the character dies or the room is cleared.
public sealed class BuffsHandler(ICharacterManager characterManager, ISkinHandler skin) : IBuffsHandler, ICharacterComponent
{
    /// In the order in which they came.
    readonly List<IBuff> characterBuffs = [];
    readonly IEventsService eventsService = ServicesHub.Instance.EventsService;

    public void Enable()
    {
        var (root, characters) = (characterManager.Root, eventsService.CharacterEvents);
        Streams.EveryStep.Subscribe(_ => Update()).AddTo(root);
        characters.OnBuffSet += OnBuffSet;
        Disposable.Create(() => characters.OnBuffSet -= OnBuffSet).AddTo(root);
        characters.CharacterDied.Where(c => c == characterManager).Subscribe(_ => DieCharacter()).AddTo(root);
        eventsService.LevelEvents.RoomFinished.Subscribe(_ => ClearBuffs()).AddTo(root);
    }

    void OnBuffSet(ICharacterManager buffSender, ICharacterManager target, IBuff buff, int addedBuffCount)
    {
        if (target == characterManager)
            AddBuff(buffSender, buff, false, addedBuffCount);
    }

    public void AddBuff(ICharacterManager? buffSender, IBuff buff, bool isReapply, int addedBuffCount)
    {
        if (buff is IBuffStack { ShouldApplySummation: true } stack)
        {
            int count = Count(buff.BuffId);
            if (count < stack.MaximumStacksNumber)
            {
                Add(buffSender, buff, isReapply, addedBuffCount);
                Tint(stack, count);
            }
            else if (First(buff.BuffId) is IBuffStack first)
                first.OverImpact(characterManager);
        }
        else if (buff is not IBuffSimpleStack && First(buff.BuffId) is { } present)
            present.Reset(characterManager);
        else
            Add(buffSender, buff, isReapply, addedBuffCount);
    }

    /// In the list before it begins: it may end at once.
    void Add(ICharacterManager? buffSender, IBuff pattern, bool isReapply, int addedBuffCount)
    {
        var buff = pattern.Copy();
        characterBuffs.Add(buff);
        buff.ApplyBuff(buffSender, characterManager, skin.EffectsRoot, isReapply, addedBuffCount);
    }

    /// One that has ended takes no more part, even if it has not been dropped yet.
    IBuff? First(string buffId) => characterBuffs.Find(b => b.BuffId == buffId && !b.IsBuffExpired);

    int Count(string buffId)
    {
        int count = 0;
        foreach (var buff in characterBuffs)
            if (buff.BuffId == buffId)
                count++;
        return count;
    }

    void Tint(IBuffStack stack, int count)
    {
        if (stack.StackColor is { } colors && count < colors.Count)
            skin.SetColor(colors[count]);
    }

    public bool HasBuff(string buffId) => Count(buffId) > 0;

    public void DisableBuff(string buffId)
    {
        foreach (var buff in characterBuffs)
            if (buff.BuffId == buffId)
                Disable(buff);
    }

    /// Each once: one that has ended by itself has taken back what it did.
    void Disable(IBuff buff)
    {
        if (buff.IsBuffExpired)
            return;
        buff.Disable(characterManager);
        buff.IsBuffExpired = true;
    }

    /// Backwards, since those that have ended leave the list.
    void Update()
    {
        for (int i = characterBuffs.Count - 1; i >= 0; i--)
            if (characterBuffs[i].IsBuffExpired)
                Drop(i);
            else
                characterBuffs[i].CustomUpdate(characterManager, Clock.Step);
    }

    void Drop(int index)
    {
        var buff = characterBuffs[index];
        characterBuffs.RemoveAt(index);
        if (buff is not IBuffStack { ShouldApplySummation: true } stack)
            return;
        int left = Count(buff.BuffId);
        if (left == 0)
            skin.ResetOriginalColor();
        else
            Tint(stack, left);
    }

    void DieCharacter()
    {
        foreach (var buff in characterBuffs)
            buff.DieCharacter(characterManager);
        ClearBuffs();
    }

    void ClearBuffs()
    {
        foreach (var buff in characterBuffs)
            Disable(buff);
        characterBuffs.Clear();
        skin.ResetOriginalColor();
    }
}
