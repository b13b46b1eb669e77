using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The switches of the settings page. Each changes one stored value and shows its new state.</summary>
public static class SettingsToggles
{
    // The stored values differ: music and shadows are on at 1, effects and pictures at 0.
    private const string Music = "Music",
        Sfx = "SFX",
        Images = "IMAGES",
        Shadows = "ShadowsEnabled",
        FirstRun = "FirstTimeRunning";

    /// <summary>Raised when shadows are switched on or off.</summary>
    public static event Action<bool>? ShadowsChanged;

    public static bool MusicIsOn => Settings.GetInt(Music) == 1;

    public static bool SfxIsOn => Settings.GetInt(Sfx) == 0;

    public static bool ImagesAreOn => Settings.GetInt(Images) == 0;

    public static bool ShadowsAreOn => Settings.GetInt(Shadows) == 1;

    /// <summary>Switches music and shadows on when the game starts for the first time.</summary>
    public static void Start()
    {
        if (!Settings.HasKey(FirstRun))
        {
            Settings.SetInt(Music, 1);
            Settings.SetInt(Shadows, 1);
            Settings.SetInt(FirstRun, 1);
        }
        ShadowsChanged?.Invoke(ShadowsAreOn);
    }

    public static void SetShadows(bool on)
    {
        Settings.SetInt(Shadows, on ? 1 : 0);
        ShadowsChanged?.Invoke(on);
    }

    public static void SetSfx(bool on) => Settings.SetInt(Sfx, on ? 0 : 1);

    extension(Settings)
    {
        public static void ToggleMusic(Control musicBtn)
        {
            Settings.SetInt(Music, MusicIsOn ? 0 : 1);
            DrawMusic(musicBtn);
            _ = AudioController.Instance.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
        }

        public static void ToggleSFX(Control sfxBtn)
        {
            SetSfx(!SfxIsOn);
            DrawSFX(sfxBtn);
        }

        public static void ToggleImages(Control imagesBtn)
        {
            Settings.SetInt(Images, ImagesAreOn ? 1 : 0);
            // Pages ask for the pictures again when they are drawn next.
            Looks.Forget();
            DrawImages(imagesBtn);
        }

        public static void ToggleShadows(Control shadowsBtn)
        {
            SetShadows(!ShadowsAreOn);
            DrawShadows(shadowsBtn);
        }
    }

    // Shows the current state of the setting.
    public static void DrawMusic(Control toggle) => Draw(toggle, MusicIsOn);

    public static void DrawSFX(Control toggle) => Draw(toggle, SfxIsOn);

    public static void DrawImages(Control toggle) => Draw(toggle, ImagesAreOn, "data-saving");

    public static void DrawShadows(Control toggle) => Draw(toggle, ShadowsAreOn);

    public static void Draw(Control toggle, bool isOn, TextKey? offKey = null)
    {
        if (toggle.TryNode<Switch>("Button") is { } button)
            button.IsChecked = isOn;
        toggle.Node<TextBlock>("Text").Text = Caption.Of(Translation.GetText(isOn ? "on" : offKey ?? "off"));
    }
}
