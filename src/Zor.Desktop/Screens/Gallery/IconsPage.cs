using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Every icon of the game's table by its name.</summary>
public sealed class IconsPage : IGalleryPage
{
    public string Name => "Icons";

    public int Order => 45;

    public Control Wide() => PicturePages.Sheet(("By name", PicturePages.Wrap(16, Icons.Names.Select(Entry))));

    private static StackPanel Entry(string name)
    {
        var label = Pose.Text(name, "small", "t2", "name");
        label.VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center;
        label.Width = 172;
        return Pose.Row(10, new GameIcon { Icon = name, Size = 32 }, new GameIcon { Icon = name, Size = 20 }, label);
    }
}
