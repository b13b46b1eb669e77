using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A player on the bench or among those who are left out, below the pitch.</summary>
public class PlayerTile : PlayerPiece
{
    private readonly Picture face = new()
    {
        Width = 70,
        Height = 70,
        HorizontalAlignment = HorizontalAlignment.Right,
        VerticalAlignment = VerticalAlignment.Bottom,
        Margin = new Thickness(0, 0, -4, 0),
    };
    private readonly RatingHexagon rating = new() { Size = 28 };
    private readonly TextBlock position = new() { Classes = { "small", "t3", "name" }, VerticalAlignment = VerticalAlignment.Center },
        name = new() { Classes = { "small", "bold", "name" }, VerticalAlignment = VerticalAlignment.Bottom };
    private readonly TagMarks marks = new();

    // A corner of the tile for his icons. Beside the position, they would push it under the face.
    private readonly Border corner = new()
    {
        Background = Paint.Chrome,
        CornerRadius = new CornerRadius(0, 0, 0, 4),
        Padding = new Thickness(3),
        HorizontalAlignment = HorizontalAlignment.Right,
        VerticalAlignment = VerticalAlignment.Top,
        IsVisible = false,
    };
    private readonly Panel words;

    public PlayerTile()
    {
        Height = 78;
        ToolTip.SetTip(position, Translation.GetText("glossary-letters"));
        var top = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 6,
            VerticalAlignment = VerticalAlignment.Top,
            Children = { rating, position },
        };
        corner.Child = marks;
        words = new Panel { Margin = new Thickness(10, 8), Children = { top, name } };
        // The ring lies outside the tile, so the picture is clipped by a border of its own.
        var picture = new Border
        {
            CornerRadius = new CornerRadius(4),
            ClipToBounds = true,
            Child = new Panel { Children = { face, words, corner } },
        };
        Frame = new Border { Classes = { "raise", "tile" }, Child = picture };
        Child = Frame;
    }

    /// <summary>Whether the tile is lower, for narrow windows.</summary>
    public bool IsLow
    {
        set
        {
            Height = value ? 54 : 78;
            rating.Size = value ? 22 : 28;
            words.Margin = new Thickness(value ? 7 : 10, value ? 5 : 8);
            face.Width = face.Height = value ? 50 : 70;
            name.Margin = new Thickness(0, 0, value ? 28 : 46, 0);
        }
    }

    protected override Border Frame { get; }

    protected override void Fill(PlayerView player)
    {
        face.Recipe = player.Face;
        rating.Rating = player.Rating;
        (position.Text, position.FlowDirection) = (Helpers.GetSpacedPositionString(player.FavouredPosition), Stage.Direction);
        name.Text = player.Surname;
        ToolTip.SetTip(this, marks.Show(player));
        corner.IsVisible = marks.IsVisible;
    }
}
