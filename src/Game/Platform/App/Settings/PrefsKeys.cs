namespace Brakkel.Platform;

/// <summary>The names under which the game stores small values. They must not change, because players' files contain them.</summary>
public static class PrefsKeys
{
    /// <summary>Whether card screens show their additional information as soon as they open.</summary>
    public const string AdditionalInfoInitialActive = "additional_info_initial_active";

    /// <summary>The options of the developer menu.</summary>
    public static class Ua
    {
        public const string
            IsGodHealth = "is_god_health",
            IsGodDamage = "is_god_damage",
            IsGodShooting = "is_god_shooting",
            IsZeroDamage = "is_zero_damage",
            IsNullTarget = "is_null_target",
            IsDashEnabled = "is_dash_enabled",
            IsMovementShooting = "is_movement_shooting",
            AreEffectsEnabled = "are_effects_enabled",
            AreHealthbarsEnabled = "are_healthbars_enabled",
            IsNullTargetEnemies = "is_null_target_enemies",
            IsNullMovementTargetEnemies = "is_null_movement_target_enemies",
            IsCameraForceFollowDisabled = "is_camera_force_follow_disabled",
            IsUiHideForMarketingBuild = "is_ui_hide_for_marketing_build";
    }

    public static class RateUs
    {
        public const string WasRateUsShown = "was_rate_us_shown";
    }
}
