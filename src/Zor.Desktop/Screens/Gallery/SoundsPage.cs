using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Every sound behind a button of its own, and the music.</summary>
public sealed class SoundsPage : IGalleryPage
{
    public string Name => "Sounds";

    public int Order => 48;

    private static AudioController Audio => AudioController.Instance;

    public Control Wide() => PicturePages.Sheet(
        ("Clips", PicturePages.Wrap(8, Clips.Names.Select(name => Silent(Pose.Button(name, () => Audio.Play(Clips.Get(name))))))),
        ("Music", PicturePages.Wrap(8,
        [
            Silent(Pose.Button("Menu music", () => Audio.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND))),
            Silent(Pose.Button("Fade out, as before a match", () => Audio.LoadBackgroundMusic(AudioController.SoundToPlay.MATCH_BACKGROUND))),
        ])));

    // A click on top would spoil what the button is there to let you hear.
    private static Button Silent(Button button)
    {
        ButtonSounds.SetSound(button, ButtonSound.None);
        return button;
    }
}
