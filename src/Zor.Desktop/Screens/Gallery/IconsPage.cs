using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Every icon of the game's table by its name.</summary>
public sealed class IconsPage : IGalleryPage
{
    public string Name => "Icons";

    public int Order => 45;

    public Control Wide() => PicturePages.Sheet(("By name", PicturePages.Wrap(12, Icons.Names.Select(Tile))));

    private static Border Tile(string name)
    {
        var icons = Pose.Row(16, new GameIcon { Icon = name, Size = 44 }, new GameIcon { Icon = name, Size = 20 });
        icons.HorizontalAlignment = HorizontalAlignment.Center;
        var label = Pose.Text(name, "caption", "name");
        label.TextAlignment = Avalonia.Media.TextAlignment.Center;
        return new Border
        {
            Classes = { "raise" },
            Width = 190,
            Height = 104,
            Padding = new Thickness(8),
            Child = new StackPanel
            {
                Spacing = 10,
                VerticalAlignment = VerticalAlignment.Center,
                Children = { icons, label },
            },
        };
    }
}
