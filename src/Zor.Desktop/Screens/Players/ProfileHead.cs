using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The head of a player's page, on the colour of his club: portrait, number, name, the main facts and his rating.</summary>
public sealed class ProfileHead : Border
{
    private readonly ClubPaint paint;
    private readonly bool compact;

    public ProfileHead(UI hub, PlayerData player, bool compact)
    {
        this.compact = compact;
        var look = Looks.Club(player.ClubId);
        paint = ClubPaint.Of(player.HasClub ? look : null);
        Height = compact ? 116 : 190;
        CornerRadius = new CornerRadius(6);
        ClipToBounds = true;
        var view = PlayerViews.OfSquad(player);
        double face = Height - 6;
        var picture = new Picture(view.Face, face)
        {
            VerticalAlignment = VerticalAlignment.Bottom,
            Margin = new Thickness(compact ? 8 : 24, 0, compact ? 16 : 32, 0),
            [DockPanel.DockProperty] = Dock.Left,
        };
        var title = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 12,
            Children = { Words(view.SquadNoText, compact ? "title" : "xl"), Words(player.FullName, compact ? "title" : "xl") },
        };
        title.Children[0].IsVisible = player.SquadNo != 0;
        title.Children[0].Opacity = .7;
        var words = new StackPanel
        {
            Spacing = compact ? 6 : 12,
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                title,
                Facts(hub, player, view, look),
                new Snug { Child = Chips(player) },
            },
        };
        Child = new Panel
        {
            Children =
            {
                new PitchLines
                {
                    Ground = paint.Fill,
                    Stripes = 14,
                    LineStrength = .25,
                    // The line of a penalty box would cross the rating.
                    Box = 0,
                },
                new DockPanel
                {
                    Children = { picture, Ratings(view, player.DisplayRatingPrecise, PlayerViews.IsWellKnown(player)), words },
                },
            },
        };
    }

    /// <summary>A player's height and weight.</summary>
    public static string Build(PlayerData player) =>
        Translation.GetText(
            "height-and-weight",
            ("Height", player.Height.ToString(AppState.Culture)),
            ("Weight", player.Weight.ToString(AppState.Culture))
        );

    private TextBlock Words(string text, params string[] classes)
    {
        var block = new TextBlock
        {
            Text = text,
            Foreground = paint.On,
            VerticalAlignment = VerticalAlignment.Center,
        };
        block.Classes.AddRange(classes);
        return block;
    }

    private StackPanel Facts(UI hub, PlayerData player, PlayerView view, ClubLook look)
    {
        var line = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 10 };
        if (player.HasClub)
        {
            var club = new Button
            {
                Classes = { "bare" },
                Content = new StackPanel
                {
                    Orientation = Orientation.Horizontal,
                    Spacing = 8,
                    Children = { new Picture(new BadgeRecipe(look), 26), Words(look.Name, "sub") },
                },
            }.Id("ClubName");
            Avalonia.Automation.AutomationProperties.SetName(club, look.Name);
            hub.LinkToClub(club, player.ClubId);
            line.Children.Add(club);
        }
        else
        {
            line.Children.Add(Words(view.ClubName, "sub"));
        }
        line.Children.AddRange([
            Rule(),
            Country(hub, player),
            Rule(),
            Words(Translation.GetText("age-in-years", ("Number", player.Age.ToString(AppState.Culture))), "sub"),
        ]);
        return line;
    }

    /// <summary>The player's country. A press opens its national team, if there is one.</summary>
    private Button Country(UI hub, PlayerData player)
    {
        string name = CountryData.GetName(player.CountryDataID);
        var flag = new Picture(new FlagRecipe(CountryData.GetCode(player.CountryDataID)), 27, 18)
        {
            VerticalAlignment = VerticalAlignment.Center,
        };
        var country = new Button
        {
            Classes = { "bare" },
            Content = new StackPanel
            {
                Orientation = Orientation.Horizontal,
                Spacing = 10,
                Children = { flag, Words(name, "sub") },
            },
        }.Id("Country");
        Avalonia.Automation.AutomationProperties.SetName(country, name);
        if (Game.TryGetInternationalTeam(player.CountryDataID, out _))
            hub.LinkToClub(country, -player.CountryDataID);
        else
            (country.IsHitTestVisible, country.Focusable) = (false, false);
        return country;
    }

    private Border Rule() =>
        new()
        {
            Width = 1,
            Height = 18,
            Opacity = .5,
            Background = paint.On,
            VerticalAlignment = VerticalAlignment.Center,
        };

    private StackPanel Chips(PlayerData player)
    {
        var chips = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 8,
            Children =
            {
                new PositionChip { Position = player.Position, Background = Paint.Ink },
            },
        };
        List<string> words = [Helpers.GetPlayerDescriptionString(player.GetDescription()), Helpers.GetPreferredFootInWords(player.Foot)];
        if (player.IsInInternationalSquad)
            words.Add(Translation.GetText("national-team"));
        words.Add(Build(player));
        words.Add(Translation.GetText("born-on", ("Date", TimeDateHelpers.FormatShortDateForVersion(player.DateOfBirth))));
        chips.Children.AddRange(
            words.Select(word => new Border
            {
                Background = Paint.Ink,
                CornerRadius = new CornerRadius(4),
                Height = 24,
                Padding = new Thickness(8, 0),
                Child = new TextBlock
                {
                    Classes = { "small", "bold" },
                    Text = word,
                    VerticalAlignment = VerticalAlignment.Center,
                },
            })
        );
        return chips;
    }

    /// <summary>The player's rating, and whether it is rising or falling.</summary>
    private SnugBlock Ratings(PlayerView player, double precise, bool isWellKnown)
    {
        (string icon, TextKey key) = player.Trend switch
        {
            RatingTrend.Rising => ("developing", "improving"),
            RatingTrend.Falling => ("decline", "declining"),
            _ => ("nochange", "at-his-peak"),
        };
        var trend = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 6,
            HorizontalAlignment = HorizontalAlignment.Center,
            Children =
            {
                new GameIcon
                {
                    Icon = icon,
                    Size = 18,
                    Foreground = paint.On,
                },
                Words(Translation.GetText(key), "small", "bold"),
            },
        };
        var next = Pose.Row(
            8,
            new ProgressBar
            {
                Width = compact ? 56 : 84,
                Height = 4,
                targetAmount = (float)(precise - Math.Truncate(precise)),
                Fill = paint.On,
                Track = Paint.OverScene,
                VerticalAlignment = VerticalAlignment.Center,
            },
            Words(((int)precise + 1).ToString(AppState.Culture), "small")
        );
        next.HorizontalAlignment = HorizontalAlignment.Center;
        trend.IsVisible = isWellKnown;
        next.IsVisible = isWellKnown && player.Trend != RatingTrend.Falling;
        var reach = Words(
            player.Potential is { } potential
                ? Translation.GetText(
                    "potential-between",
                    ("Low", potential.Lower.ToString("0", AppState.Culture)),
                    ("High", potential.Higher.ToString("0", AppState.Culture))
                )
                : "",
            "small"
        );
        (reach.HorizontalAlignment, reach.IsVisible) = (HorizontalAlignment.Center, player.Potential != null);
        return new SnugBlock
        {
            Margin = new Thickness(24, 0, compact ? 28 : 48, 0),
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
            Child = Pose.Column(
                compact ? 0 : 4,
                new RatingHexagon(player.Rating, compact ? 52 : 96) { HorizontalAlignment = HorizontalAlignment.Center },
                trend,
                next,
                reach
            ),
        }.Id("PlayerRating");
    }
}
