using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A player in a tray below the pitch.</summary>
public class PlayerTile : DragDropElement
{
    private readonly Picture face = new() { Width = 70, Height = 70, HorizontalAlignment = HorizontalAlignment.Right, VerticalAlignment = VerticalAlignment.Bottom, Margin = new Thickness(0, 0, -4, 0) };
    private readonly RatingHexagon rating = new() { Size = 28 };
    private readonly TextBlock position = new() { Classes = { "small", "t3", "name" }, VerticalAlignment = VerticalAlignment.Center }, name = new() { Classes = { "small", "bold", "name" }, VerticalAlignment = VerticalAlignment.Bottom };
    private readonly Border frame;

    public PlayerTile()
    {
        Height = 78;
        var top = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 6, VerticalAlignment = VerticalAlignment.Top, Children = { rating, position } };
        frame = new Border { Classes = { "raise", "tile" }, ClipToBounds = true, Child = new Panel { Children = { face, new Panel { Margin = new Thickness(10, 8), Children = { top, name } } } } };
        Child = frame;
        Focusable = true;
        GotFocus += (_, _) => frame.Classes.Set("focus", true);
        LostFocus += (_, _) => frame.Classes.Set("focus", false);
    }

    public PlayerView? Player { get; private set; }

    public bool IsChosen
    {
        get => frame.Classes.Contains("chosen");
        set => frame.Classes.Set("chosen", value);
    }

    public void Show(PlayerView player)
    {
        Player = player;
        face.Recipe = player.Face;
        rating.Rating = player.Rating;
        position.Text = Helpers.GetPlayerPositionString(player.FavouredPosition, false);
        name.Text = player.Surname;
        AutomationProperties.SetName(this, player.FullName);
    }
}
