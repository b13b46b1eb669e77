using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A club in its colours: badge, name, league and manager, how strong and how rich it is, and its ground.</summary>
public sealed class ClubHero : Border
{
    private readonly ClubPaint colours;

    public ClubHero(Club club, bool compact)
    {
        var look = Looks.Club(club.ID);
        colours = ClubPaint.Of(look);
        Height = compact ? 168 : 288;
        CornerRadius = new CornerRadius(6);
        ClipToBounds = true;
        var words = new StackPanel
        {
            Spacing = compact ? 2 : 8,
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new TextBlock
                {
                    Classes = { compact ? "xl" : "display", "name" },
                    Text = club.Name,
                    Foreground = colours.On,
                    // In a line this large, letters reach below the line's own height.
                    Margin = new Thickness(0, 0, 0, compact ? 2 : 6),
                },
                Pose.Row(
                    10,
                    new Picture(new FlagRecipe(CountryData.GetCode(club.AssociationID)), 27, 18)
                    {
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                    new Picture(Looks.Competition(CompetitionType.League, (int)Club.GetLeagueDataId(club.ID)), 20)
                    {
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                    Line(Home(club), compact)
                ),
                new ManagerLine(ManagerLine.Of(club.ID), colours.On, compact),
                new StackPanel
                {
                    Orientation = Orientation.Horizontal,
                    Spacing = compact ? 16 : 32,
                    Margin = new Thickness(0, 6, 0, 0),
                    Children =
                    {
                        new StarTag("team-strength", stars => Helpers.calculateStarRating(stars, club)),
                        new StarTag("finances", stars => Helpers.calculateFiananceStarRating(stars, club.ID)),
                    },
                },
            },
        };
        double badge = compact ? 108 : 188,
            ground = compact ? 280 : 520;
        var picture = new Picture(BuildingRecipe.Of(GroundLook.Of(club.ID), look), ground, Height);
        var stadium = new Button
        {
            Classes = { "bare", "onColour" },
            Content = picture,
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("Stadium");
        AutomationProperties.SetName(stadium, Translation.GetText("stadium"));
        UI.GetInstance().Link(stadium, Constants.UNMANAGED_STADIUM_SCREEN, club.ID);
        Child = new Panel
        {
            Children =
            {
                new PitchLines
                {
                    Ground = colours.Fill,
                    Stripes = 14,
                    StripeStrength = .05,
                    LineStrength = .26,
                    Box = 0,
                },
                new DockPanel
                {
                    HorizontalSpacing = compact ? 20 : 36,
                    Margin = new Thickness(compact ? 20 : 36, 0, 12, 0),
                    Children =
                    {
                        stadium,
                        new Picture(new BadgeRecipe(look), badge) { VerticalAlignment = VerticalAlignment.Center },
                        words,
                    },
                },
            },
        };
    }

    /// <summary>The club's country, its league and its place there.</summary>
    public static string Home(Club club) => Written.List([CountryData.GetName(club.AssociationID), Standing(club)]);

    /// <summary>The club's place and its league.</summary>
    public static string Standing(Club club)
    {
        int place = LeagueList.GetPlayedPosition(club.ID);
        string league = LeagueData.GetName(Club.GetLeagueDataId(club.ID));
        return place > 0 ? Translation.GetText("place-in", ("Place", Helpers.GetOrdinalString(place, false)), ("League", league)) : league;
    }

    private TextBlock Line(string text, bool compact) =>
        new()
        {
            Classes = { compact ? "bold" : "sub", "name" },
            Text = text,
            Foreground = colours.On,
        };
}
