using Brakkel.Core;
using Brakkel.Sound;
using Modules.Platform;
using R3;

namespace Brakkel.UI;

/// <summary>Connects the two switches of a screen with music and sounds, and saves the player's choice.</summary>
public sealed class UiSoundSettingsHelper
{
    ISoundService soundService = null!;
    UiToggleButton buttonMusic = null!, buttonSound = null!;

    /// <summary>Connects the switches. They don't show the current state until <see cref="RefreshToggleButtons"/> is called.</summary>
    public void Initialize(ISoundService soundService, UiToggleButton buttonMusic, UiToggleButton buttonSound, CompositeDisposable disposables)
    {
        (this.soundService, this.buttonMusic, this.buttonSound) = (soundService, buttonMusic, buttonSound);
        buttonSound.MainButton.Clicked.Subscribe(_ => ToggleSound()).AddTo(disposables);
        buttonMusic.MainButton.Clicked.Subscribe(_ => ToggleMusic()).AddTo(disposables);
    }

    void ToggleMusic()
    {
        Statistics.IsMusicEnabled = soundService.IsMusicEnabled = !soundService.IsMusicEnabled;
        RefreshToggleButtons();
    }

    void ToggleSound()
    {
        Statistics.IsSoundEnabled = soundService.IsSoundEnabled = !soundService.IsSoundEnabled;
        RefreshToggleButtons();
    }

    public void RefreshToggleButtons()
    {
        buttonMusic.SetState(soundService.IsMusicEnabled);
        buttonSound.SetState(soundService.IsSoundEnabled);
    }

    static IStatisticsManager Statistics => Services.GetRequiredService<IStatisticsManager>();
}
