using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A large picture of a player on his club's colour, with his rating and name, for the few players that a page is about.</summary>
public class PlayerPortrait : ItemView<PlayerView>
{
    private readonly Picture face = new()
    {
        Width = 150,
        Height = 150,
        VerticalAlignment = VerticalAlignment.Bottom,
    };
    private readonly RatingHexagon rating = new()
    {
        Size = 38,
        Margin = new Thickness(10),
        HorizontalAlignment = HorizontalAlignment.Left,
        VerticalAlignment = VerticalAlignment.Top,
    };
    private readonly TextBlock name = new() { Classes = { "sub", "name" } };
    private readonly Border frame;

    public PlayerPortrait()
    {
        Width = 150;
        Height = 188;
        var plate = new Border
        {
            Classes = { "plate" },
            VerticalAlignment = VerticalAlignment.Bottom,
            Padding = new Thickness(10, 26, 10, 8),
            Child = name,
        };
        // The ring lies outside the card, so the picture is clipped by a border of its own.
        var picture = new Border
        {
            CornerRadius = new CornerRadius(6),
            ClipToBounds = true,
            Child = new Panel { Children = { face, plate, rating } },
        };
        frame = new Border
        {
            Classes = { "tile" },
            CornerRadius = new CornerRadius(6),
            Child = picture,
        };
        Child = frame;
    }

    /// <summary>The size of the face, for cards that are lower than usual.</summary>
    public double FaceSize
    {
        get => face.Width;
        set => face.Width = face.Height = value;
    }

    /// <summary>
    /// The colours of his side in the match that the page is about. If there is none, the card has the colour of his club.
    /// </summary>
    public ClubPaint? Colours { get; init; }

    public bool IsChosen
    {
        get => frame.Classes.Contains("chosen");
        set => frame.Classes.Set("chosen", value);
    }

    protected override void Fill(PlayerView item)
    {
        frame.Background = (Colours ?? ClubPaint.Of(item.Club)).Fill;
        face.Recipe = item.Face;
        rating.Rating = item.Rating;
        name.Text = item.Surname;
        AutomationProperties.SetName(this, item.FullName);
    }
}
