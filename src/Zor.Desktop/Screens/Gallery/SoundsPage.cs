using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Zor.Desktop;

/// <summary>Plays every sound at the press of a button that shows its curve, and the music.</summary>
public sealed class SoundsPage : IGalleryPage
{
    public string Name => "Sounds";

    public int Order => 48;

    private static AudioController Audio => AudioController.Instance;

    public Control Wide() => Make(4);

    public Control Compact() => Make(3);

    private static Control Make(int columns)
    {
        var clips = new UniformGrid
        {
            Columns = columns,
            ColumnSpacing = 12,
            RowSpacing = 12,
        };
        clips.Children.AddRange(Clips.Names.Select(Clip));
        return PicturePages.Sheet(
            ("Clips", clips),
            (
                "Music",
                PicturePages.Wrap(
                    8,
                    [
                        Silent(Pose.Button("Menu music", () => Audio.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND))),
                        Silent(
                            Pose.Button(
                                "Fade out, as before a match",
                                () => Audio.LoadBackgroundMusic(AudioController.SoundToPlay.MATCH_BACKGROUND)
                            )
                        ),
                    ]
                )
            )
        );
    }

    private static Button Clip(string name)
    {
        var sound = Clips.Get(name);
        var length = Pose.Text($"{sound.Seconds:0.00} s", "small", "t3");
        DockPanel.SetDock(length, Dock.Right);
        var button = new Button { Classes = { "bare", "card" }, HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch };
        button.Background = Paint.Raise;
        button.Content = new StackPanel
        {
            Margin = new Avalonia.Thickness(14, 12),
            Spacing = 8,
            Children =
            {
                new DockPanel { Children = { length, Pose.Text(name, "bold", "name") } },
                new SoundCurve(sound) { Height = 88 },
            },
        };
        Avalonia.Automation.AutomationProperties.SetName(button, name);
        button.OnPress(() => Audio.Play(sound));
        return Silent(button);
    }

    // Makes a button silent, because its click would cover the sound that it plays.
    private static Button Silent(Button button)
    {
        ButtonSounds.SetSound(button, ButtonSound.None);
        return button;
    }
}
