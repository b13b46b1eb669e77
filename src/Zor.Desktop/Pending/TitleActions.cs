using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What can be done on the title page for now: switch music and sounds, and leave.</summary>
[Pending("Careers, the manager's profile, news, shop and settings on the landing page; side bar and Continue button.")]
public class TitleActions : StackPanel
{
    public TitleActions()
    {
        Orientation = Orientation.Horizontal;
        Spacing = 8;
        HorizontalAlignment = HorizontalAlignment.Left;
        VerticalAlignment = VerticalAlignment.Bottom;
        Children.Add(Toggle("MusicNote", "music", Settings.ToggleMusic, SettingsToggles.DrawMusic));
        Children.Add(Toggle("VolumeHigh", "sounds", Settings.ToggleSFX, SettingsToggles.DrawSFX));
        Children.Add(Action("ExitToApp", "exit", () => ModalController.Instance.ConfirmCloseApp()));
    }

    [TextFamily("", "music", "sounds", "exit")]
    private static Button Action(string icon, string key, Action press, params Control[] more)
    {
        var row = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 8, Children = { new GameIcon { Icon = icon, Size = 20 }, new TextBlock { Text = Translation.GetText(key) } } };
        row.Children.AddRange(more);
        var button = new Button { Classes = { "quiet" }, Content = row };
        button.OnPress(press);
        return button;
    }

    private static Button Toggle(string icon, string key, Action<Control> press, Action<Control> draw)
    {
        var state = new TextBlock { Classes = { "t3" } };
        Node.SetId(state, "Text");
        Button? button = null;
        button = Action(icon, key, () => press(button!), state);
        draw(button);
        return button;
    }
}
