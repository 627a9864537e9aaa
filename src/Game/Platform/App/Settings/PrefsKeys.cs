namespace Brakkel.Platform;

/// Names under which the game keeps small values. They stand in players' files.
public static class PrefsKeys
{
    /// Whether screens about cards open with their additional information.
    public const string AdditionalInfoInitialActive = "additional_info_initial_active";

    /// The developers' switches.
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
