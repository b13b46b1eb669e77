using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A player in a tray below the pitch.</summary>
public class PlayerTile : PlayerPiece
{
    private readonly Picture face = new() { Width = 70, Height = 70, HorizontalAlignment = HorizontalAlignment.Right, VerticalAlignment = VerticalAlignment.Bottom, Margin = new Thickness(0, 0, -4, 0) };
    private readonly RatingHexagon rating = new() { Size = 28 };
    private readonly TextBlock position = new() { Classes = { "small", "t3", "name" }, VerticalAlignment = VerticalAlignment.Center }, name = new() { Classes = { "small", "bold", "name" }, VerticalAlignment = VerticalAlignment.Bottom };

    public PlayerTile()
    {
        Height = 78;
        var top = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 6, VerticalAlignment = VerticalAlignment.Top, Children = { rating, position } };
        // The ring lies outside, so the picture is cut by a frame of its own.
        var picture = new Border { CornerRadius = new CornerRadius(4), ClipToBounds = true, Child = new Panel { Children = { face, new Panel { Margin = new Thickness(10, 8), Children = { top, name } } } } };
        Frame = new Border { Classes = { "raise", "tile" }, Child = picture };
        Child = Frame;
    }

    protected override Border Frame { get; }

    protected override void Fill(PlayerView player)
    {
        face.Recipe = player.Face;
        rating.Rating = player.Rating;
        position.Text = Helpers.GetSpacedPositionString(player.FavouredPosition);
        name.Text = player.Surname;
    }
}
