using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A club that has just been drawn: its badge large on its own colour.</summary>
public sealed class DrawnClub : Panel
{
    /// <param name="note">Shown below the club's name.</param>
    public DrawnClub(ClubLook club, string note, double badge, bool compact)
    {
        var colours = ClubPaint.Of(club);
        var picture = new Picture(new BadgeRecipe(club), badge) { HorizontalAlignment = HorizontalAlignment.Center };
        var words = new StackPanel { Spacing = 4, Children = { Line(club.Name, compact ? "title" : "xl"), Line(note, "sub") } };
        Children.Add(
            new PitchLines
            {
                Ground = colours.Fill,
                Stripes = 8,
                StripeStrength = .05,
                LineStrength = .3,
                Circle = badge * .9,
                Box = 0,
                Upright = true,
            }
        );
        Children.Add(
            new StackPanel
            {
                VerticalAlignment = VerticalAlignment.Center,
                Spacing = badge * .12,
                Children = { picture, words },
            }
        );

        TextBlock Line(string text, string look) =>
            new()
            {
                Classes = { look, "name" },
                Text = text,
                Foreground = colours.On,
                HorizontalAlignment = HorizontalAlignment.Center,
                Margin = new Thickness(16, 0),
            };
    }
}
