using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A player on the pitch: his face, his rating, his name and his condition.</summary>
public class PlayerToken : PlayerPiece
{
    private const double CutName = 92;

    private readonly Picture face = new();
    private readonly Ellipse shade = new()
    {
        Fill = Paint.Shadow,
        HorizontalAlignment = HorizontalAlignment.Center,
        VerticalAlignment = VerticalAlignment.Bottom,
    };
    private readonly RatingHexagon rating = new() { Size = 24 };
    private readonly TextBlock name = new()
    {
        FontSize = 13,
        FontWeight = FontWeight.SemiBold,
        TextTrimming = TextTrimming.CharacterEllipsis,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly TextBlock form = new()
    {
        FontSize = 13,
        FontWeight = FontWeight.Bold,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly TagMarks marks = new();
    private readonly ConditionBar condition = new()
    {
        HasNumber = false,
        Width = 56,
        Height = 4,
        Margin = new Thickness(0, 6, 0, 0),
        HorizontalAlignment = HorizontalAlignment.Center,
    };

    public PlayerToken()
    {
        Frame = new Border
        {
            Classes = { "token" },
            Child = new DockPanel { HorizontalSpacing = 6, Children = { rating, marks, form, name } },
        };
        DockPanel.SetDock(marks, Dock.Right);
        DockPanel.SetDock(form, Dock.Right);
        var head = new Panel
        {
            Children =
            {
                shade,
                new Border { ClipToBounds = true, Child = face },
            },
        };
        Child = new StackPanel { Children = { head, Frame, condition } };
        FaceSize = 96;
    }

    public double FaceSize
    {
        get => face.Width;
        set
        {
            face.Width = value;
            face.Height = value * .98;
            (shade.Width, shade.Height) = (value * .88, value * .19);
            shade.Margin = new Thickness(0, 0, 0, -4);
        }
    }

    /// <summary>How wide he is when a long name is cut.</summary>
    public double CutWidth => DesiredSize.Width - Math.Max(0, name.DesiredSize.Width - CutName);

    protected override Border Frame { get; }

    protected override void Fill(PlayerView player)
    {
        face.Recipe = player.Face;
        rating.Rating = player.Rating;
        name.Text = player.Surname;
        condition.Fitness = player.Fitness;
        form.IsVisible = player.MatchRating != null;
        form.Text = player.MatchRating?.ToString("0.0", AppState.Culture);
        OnChosen();
        ToolTip.SetTip(this, marks.Show(player));
    }

    protected override void OnChosen() => form.Foreground = IsChosen ? Paint.Ink : Bands.MatchRating(Player?.MatchRating);
}
