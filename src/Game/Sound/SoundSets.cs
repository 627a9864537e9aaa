namespace Brakkel.Sound;

/// <summary>The names of the sound sets in `Data_Sound_Sets`. Each set is for one occasion.</summary>
public static class SoundSets
{
    public const string hero_attack_set = nameof(hero_attack_set), hero_damage_set = nameof(hero_damage_set),
        faun_attack_set = nameof(faun_attack_set), rogue_attack_set = nameof(rogue_attack_set),
        bomber_attack_set = nameof(bomber_attack_set), enemy_dog_bite_set = "dog_attack_set",
        mage_attack_set = nameof(mage_attack_set), treant_attack_set = nameof(treant_attack_set),
        enemy_attack_set = nameof(enemy_attack_set), bull_boss_attack_set = nameof(bull_boss_attack_set),
        frostfox_attack_set = nameof(frostfox_attack_set), hammer_attack_set = nameof(hammer_attack_set),
        IceBarbarian_attack_set = nameof(IceBarbarian_attack_set), Icewizzard_attack_set = nameof(Icewizzard_attack_set),
        TowerEnenemy_damage_set = nameof(TowerEnenemy_damage_set), demon_wizard_attack_set = nameof(demon_wizard_attack_set);
}
