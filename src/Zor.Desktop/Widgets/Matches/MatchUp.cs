using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// Two clubs against each other in their colours, with the home team on the left. The centre circle between them shows the time of the
/// kick-off or the score.
/// </summary>
public class MatchUp : Panel
{
    private const double UsualHeight = 344;
    private const double LeastCircle = 46;

    /// <summary>The free space above and below each side.</summary>
    private const double Edge = 6;
    private const double LeastBadge = 40;

    private readonly PitchLines ground = new()
    {
        Stripes = 12,
        StripeStrength = .05,
        LineStrength = .32,
        Box = .12,
    };
    private readonly double badgeSize;
    private readonly List<Picture> badges = [];
    private readonly Grid sides = new() { ColumnDefinitions = new ColumnDefinitions("*,Auto,*") };

    /// <param name="badgeSize">148 on full pages. Below 100, names and form get smaller as well.</param>
    public MatchUp(ClubLook home, ClubLook away, Control centre, string? homeForm = null, string? awayForm = null, double badgeSize = 148)
    {
        this.badgeSize = badgeSize;
        var (hosts, guests) = ClubPaint.Rivals(home, away);
        (ground.Ground, ground.AwayGround) = (hosts.Fill, guests.Fill);
        centre.HorizontalAlignment = HorizontalAlignment.Center;
        centre.VerticalAlignment = VerticalAlignment.Center;
        Grid.SetColumn(centre, 1);
        bool hasForm = homeForm != null || awayForm != null;
        sides.Children.Add(Side(home, hosts, homeForm, hasForm, 0));
        sides.Children.Add(centre);
        sides.Children.Add(Side(away, guests, awayForm, hasForm, 2));
        Children.Add(ground);
        Children.Add(sides);
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        // The circle takes three fifths of the height, but in high windows leaves the sides their room, and always has room for a date. The
        // names don't reach into it.
        double height = double.IsFinite(availableSize.Height) ? availableSize.Height : UsualHeight;
        ground.Circle = Math.Max(Math.Min(height * .302, availableSize.Width * .18), LeastCircle);
        sides.ColumnDefinitions[1].Width = new GridLength(ground.Circle * 2);
        FitBadges(new Size(Math.Max(0, availableSize.Width / 2 - ground.Circle), height));
        return base.MeasureOverride(availableSize);
    }

    /// <summary>Where there is little room, the badges get smaller, not the texts below them.</summary>
    private void FitBadges(Size room)
    {
        double words = 0;
        foreach (var badge in badges)
        {
            var side = (StackPanel)badge.Parent!;
            side.Measure(room.WithHeight(double.PositiveInfinity));
            words = Math.Max(words, side.DesiredSize.Height - badge.DesiredSize.Height);
        }
        double size = Math.Min(badgeSize, Math.Max(LeastBadge, room.Height - words - 2 * Edge));
        foreach (var badge in badges)
            (badge.Width, badge.Height) = (size, size);
    }

    private StackPanel Side(ClubLook club, ClubPaint colours, string? form, bool hasForm, int column)
    {
        bool small = badgeSize < 100;
        var badge = new Picture(club.Badge, badgeSize) { HorizontalAlignment = HorizontalAlignment.Center };
        badges.Add(badge);
        var name = new TextBlock
        {
            Classes = { small ? "sub" : "title", "name" },
            Text = club.Name,
            Foreground = colours.On,
            TextAlignment = TextAlignment.Center,
            TextWrapping = TextWrapping.Wrap,
            MaxLines = 2,
        };
        var side = new StackPanel
        {
            Spacing = small ? 6 : 14,
            Margin = new Thickness(small ? 4 : 16, 0),
            VerticalAlignment = VerticalAlignment.Center,
            Children = { badge, name },
            [Grid.ColumnProperty] = column,
        };
        // If only one side has a form, the other one keeps an empty place for it, so that badges and names are level.
        if (hasForm)
            side.Children.Add(
                new FormStrip
                {
                    Form = form,
                    Size = small ? 16 : 24,
                    MinHeight = small ? 16 : 24,
                    HorizontalAlignment = HorizontalAlignment.Center,
                }
            );
        return side;
    }
}
