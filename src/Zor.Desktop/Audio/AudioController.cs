namespace Zor.Desktop;

/// <summary>Plays the music of the menus and the sounds of the interface, as far as the player wants to hear them.</summary>
/// <param name="desk">Mixes the music and the stadium.</param>
/// <param name="presses">
/// Mixes sounds that must be heard at once, such as button presses. Without it, or while no device plays it, the other desk does.
/// </param>
public sealed class AudioController(SoundDesk desk, SoundDesk? presses = null)
{
    public enum SoundToPlay
    {
        MENU_BACKGROUND = 0,
        MATCH_BACKGROUND = 1,
        CHALLENGE = 2,
    }

    public const float MUSIC_VOLUME = .12f;

    private const double FadeSeconds = 2,
        CutSeconds = .3;

    private readonly List<int> list = [];
    private Task<Track>? loading;

    /// <summary>Silent until the program puts one with speakers in its place.</summary>
    public static AudioController Instance { get; set; } = new(new SoundDesk());

    /// <summary>The numbers of the tracks in the rotation.</summary>
    public int[] NumberArray { get; init; } = Music.Numbers;

    public SoundDesk Desk => desk;

    public SoundDesk Presses => presses is { IsHeard: true } ? presses : desk;

    /// <summary>Makes a track by its number.</summary>
    public Func<int, Track> LoadInSong { get; init; } = Music.Load;

    public int Songplaying { get; private set; }

    /// <summary>Whether menu music should be playing. While it should, the next track follows when one ends.</summary>
    public bool menuBackgroundOn { get; private set; } = true;

    /// <summary>Starts or ends the music for a part of the game. The track is made on a worker and starts when it is ready.</summary>
    public Task LoadBackgroundMusic(SoundToPlay sound)
    {
        if (!SettingsToggles.MusicIsOn)
        {
            menuBackgroundOn = false;
            loading = null;
            desk.FadeMusicOut(CutSeconds);
        }
        else if (sound != SoundToPlay.MENU_BACKGROUND)
        {
            menuBackgroundOn = false;
            loading = null;
            desk.FadeMusicOut(FadeSeconds);
        }
        else
        {
            menuBackgroundOn = true;
            if (desk.IsHeard)
                return StartMusic();
        }
        return Task.CompletedTask;
    }

    /// <summary>Starts the music once a sound device plays what the desk mixes.</summary>
    public void Listen()
    {
        if (menuBackgroundOn && !desk.IsMusicPlaying)
            _ = Core.Background.Watch(LoadBackgroundMusic(SoundToPlay.MENU_BACKGROUND));
    }

    /// <summary>Holds all sounds while an advert is shown, unless the player has switched music off.</summary>
    public void ChangeStateForAdvert(bool adShowing)
    {
        if (SettingsToggles.MusicIsOn || !adShowing)
        {
            desk.IsHeld = adShowing;
            presses?.IsHeld = adShowing;
        }
    }

    public void PlayButtonOnclick() => Play(Clips.ButtonOnclick);

    public void PlayDropDownCLick() => Play(Clips.DropDownClick);

    public void PlayTinyClick() => Play(Clips.TinyClick);

    public void PlayModalShow() => Play(Clips.ModalShow);

    public void PlayScreenSwipe() => Play(Clips.ScreenSwipe);

    public void PlaySideBarSwipe() => Play(Clips.Sidebarslide);

    public void PlayPlayerReveal() => Play(Clips.PlayerCardShow);

    public void PlayShowListOfItems() => Play(Clips.ListOfItems);

    public void PlayTacticsPlayerDrop() => Play(Clips.PlayerDrop);

    public void PlayCashRegister() => Play(Clips.CashRegister);

    public void PlaySmallPurchaseSFX() => Play(Clips.SmallPurchase);

    public void PlayBigPurchaseSFX() => Play(Clips.BigPurchase);

    public void PlayLevelUpSound() => Play(Clips.LevelUp);

    public void PlayRewardsSound() => Play(Clips.RewardsShow);

    public void PlayTopBarCurrencyUpdate() => Play(Clips.Particles);

    public void PlayPlayerBoostSound() => Play(Clips.PlayerBoostSound);

    public void Play(Sound sound)
    {
        if (SettingsToggles.SfxIsOn)
            Presses.Play(sound);
    }

    private async Task StartMusic()
    {
        var mine = loading = NextTrack()!;
        var track = await mine;
        // Other music may have been asked for while the track was made.
        if (loading != mine)
            return;
        loading = null;
        desk.Next = NextTrack;
        desk.PlayMusic(track);
    }

    private Task<Track>? NextTrack()
    {
        if (!menuBackgroundOn)
            return null;
        int number = Songplaying = GetrandomNumberUnique();
        return Task.Run(() => LoadInSong(number));
    }

    // Locked, since the menus call this on the window's thread, and the desk on that of the sound device.
    private int GetrandomNumberUnique()
    {
        lock (list)
        {
            if (list.Count == 0)
                list.AddRange(NumberArray);
            int index = Random.Shared.Next(list.Count);
            int number = list[index];
            list.RemoveAt(index);
            return number;
        }
    }
}
