using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The winners of a competition: the latest one as a large picture, those of all years, and the most successful ones.</summary>
public sealed class HonoursView : Grid
{
    /// <param name="honours">The winner of each year.</param>
    /// <param name="lookOf">Returns null for a winner that no longer exists.</param>
    /// <param name="openSeason">
    /// Opens the season that ended in a year, and returns whether it could. If not, the winner's page opens.
    /// </param>
    /// <param name="beside">Shown above the most successful winners.</param>
    public HonoursView(
        IEnumerable<KeyValuePair<short, short>> honours,
        TrophyRecipe trophy,
        Func<short, ClubLook?> lookOf,
        bool compact,
        Func<short, bool>? openSeason = null,
        Control? beside = null
    )
    {
        var years = honours.OrderByDescending(entry => entry.Key).ToList();
        if (years.Count == 0)
        {
            Children.Add(
                new Border
                {
                    Classes = { "panel" },
                    Child = new EmptyNote
                    {
                        Title = Translation.GetText("no-winners-yet"),
                        Advice = Translation.GetText("no-winners-yet-advice"),
                    },
                }
            );
            return;
        }
        ColumnDefinitions = new ColumnDefinitions("*,*,*");
        ColumnSpacing = FrameSizes.Of(compact).Gap;
        var byYear = years.Select(entry => new WinnerView(entry.Key.ToString(AppState.Culture), lookOf(entry.Value), Year: entry.Key));
        var titles = years
            .Where(entry => lookOf(entry.Value) != null)
            .CountBy(entry => entry.Value)
            .OrderByDescending(winner => winner.Value)
            .Select(winner => new WinnerView($"{winner.Value}×", lookOf(winner.Key)));
        Control most = Pose.Listed("most-titles", List(titles));
        if (beside != null)
        {
            SetRow(most, 1);
            most = new Grid
            {
                RowDefinitions = new RowDefinitions("Auto,*"),
                RowSpacing = FrameSizes.Of(compact).Gap,
                Children = { beside, most },
            };
        }
        Put(0, Holders(years[0].Key, lookOf(years[0].Value), trophy, compact));
        Put(1, Pose.Listed("winners-by-year", List(byYear, openSeason)));
        Put(2, most);
    }

    private void Put(int column, Control part)
    {
        SetColumn(part, column);
        Children.Add(part);
    }

    /// <summary>The winner of a year in his colours.</summary>
    /// <param name="more">Something else about that year.</param>
    public static Button Holders(short year, ClubLook? holder, TrophyRecipe trophy, bool compact, string more = "")
    {
        var look = holder ?? ClubLook.None;
        var colours = ClubPaint.Of(look);
        double size = compact ? 210 : 400,
            badge = compact ? 72 : 120;
        var words = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Spacing = compact ? 8 : 16,
            Children =
            {
                new Picture(trophy, size) { HorizontalAlignment = HorizontalAlignment.Center },
                new Picture(look.Badge, badge) { HorizontalAlignment = HorizontalAlignment.Center },
                new TextBlock
                {
                    Classes = { compact ? "title" : "xl", "wrap" },
                    Text = look.Name,
                    Foreground = colours.On,
                    TextAlignment = Avalonia.Media.TextAlignment.Center,
                },
                new TextBlock
                {
                    Classes = { "sub" },
                    Text = Translation.GetText("champions-of", ("Year", year.ToString(AppState.Culture))),
                    Foreground = colours.On,
                    HorizontalAlignment = HorizontalAlignment.Center,
                },
            },
        };
        if (more != "")
            words.Children.Add(
                new TextBlock
                {
                    Classes = { "wrap" },
                    Text = more,
                    Foreground = colours.On,
                    TextAlignment = Avalonia.Media.TextAlignment.Center,
                }
            );
        var button = new PitchButton(
            new PitchLines
            {
                Ground = colours.Fill,
                Upright = true,
                Stripes = 12,
                StripeStrength = .05,
                LineStrength = .26,
                Circle = size * .55,
                Box = 0,
            },
            words
        );
        if (holder != null)
            UI.GetInstance().LinkToClub(button, holder.Id);
        else
            (button.IsHitTestVisible, button.Focusable) = (false, false);
        return button;
    }

    private static ItemList<WinnerView, WinnerRow> List(IEnumerable<WinnerView> winners, Func<short, bool>? openSeason = null)
    {
        var list = new ItemList<WinnerView, WinnerRow>
        {
            IsOwn = winner => Game.IsUserClub(winner.Club?.Id ?? 0),
            ItemsSource = winners.ToList(),
        };
        list.OnRowPress<WinnerView>(winner =>
        {
            if (openSeason?.Invoke(winner.Year) != true && winner.Club != null)
                UI.GetInstance().OpenClub(winner.Club.Id);
        });
        return list;
    }
}
