using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// The club's final place, in its colours, beside the trophies that it has won; without any, the trophy of the champions.
/// </summary>
public sealed class SeasonHero : Panel
{
    private const int MostTrophies = 4;

    private readonly bool compact;
    private readonly ClubLook look;

    public SeasonHero(EndOfSeasonData season, bool compact)
    {
        this.compact = compact;
        short club = Game.GetCurrentUserClubID();
        look = Looks.Club(club);
        Height = compact ? 164 : 288;
        ClipToBounds = true;
        double badge = compact ? 112 : 196;
        var words = new StackPanel
        {
            Spacing = compact ? 2 : 10,
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                Pose.Text(Translation.GetText("season-name", ("Season", season.SeasonID)), compact ? "bold" : "sub", "clubOn"),
                Pose.Text(Outcome(season), compact ? "xl" : "display", "clubOn", "name"),
                Pose.Text(
                    season.LeagueID == 0 ? Club.GetName(club, false, false) : NameLeagues(season.LeagueID, Club.GetLeagueDataId(club)),
                    compact ? "bold" : "sub",
                    "clubOn",
                    "name"
                ),
            },
        };
        if (UI.Current?.Frame.IsTurnUntold == true)
            words.Children.Insert(0, Pose.Text(Translation.GetText("team-now", ("Team", look.Name)), "sub", "clubOn", "name").Id("Turned"));
        var prizes = Trophies(season, club);
        prizes.Margin = new Thickness(0, 0, FrameSizes.Of(compact).Continue + (compact ? 8 : 24), 0);
        DockPanel.SetDock(prizes, Dock.Right);
        Children.Add(
            new PitchLines
            {
                Ground = Paint.Club,
                Stripes = 16,
                StripeStrength = .05,
                LineStrength = .26,
                Box = 0,
                Circle = Height * .41,
            }
        );
        Children.Add(
            new DockPanel
            {
                HorizontalSpacing = compact ? 20 : 36,
                Margin = new Thickness(compact ? 20 : 40, 0, 0, 0),
                Children =
                {
                    prizes,
                    new Picture(new BadgeRecipe(look), badge) { VerticalAlignment = VerticalAlignment.Center },
                    words,
                },
            }
        );
    }

    private static string Outcome(EndOfSeasonData season) =>
        season.LeaguePosition switch
        {
            0 => Translation.GetText("season-is-over"),
            _ when LeagueData.GetLastWinnerClubID(season.LeagueID) == Game.GetCurrentUserClubID() => Translation.GetText(
                "season-as-champions"
            ),
            var place => Translation.GetText("season-in-place", ("Place", Helpers.GetOrdinalString(place, false))),
        };

    /// <summary>The league of a season, and after promotion or relegation also the next one.</summary>
    public static string NameLeagues(int played, int next)
    {
        int step = LeagueData.GetLeague(next)?.Division - LeagueData.GetLeague(played)?.Division ?? 0;
        return step == 0
            ? LeagueData.GetName(played)
            : Translation.GetText(
                step < 0 ? "season-promoted" : "season-relegated",
                ("League", LeagueData.GetName(played)),
                ("Next League", LeagueData.GetName(next))
            );
    }

    private StackPanel Trophies(EndOfSeasonData season, short club)
    {
        var row = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = compact ? 12 : 24,
            VerticalAlignment = VerticalAlignment.Center,
        };
        var won =
            Game.GetInstance()
                .ManagedClubProfile.WonTrophies.GetValueOrDefault(club)
                ?.Trophies.Where(trophy => trophy.SeasonsWon.Contains(season.SeasonID))
                // When there is no room for all trophies, domestic cups are left out first, and the greatest of them last.
                .OrderBy(trophy => trophy.Type == World.Trophy.TrophyType.Cup ? CupData.GetCupData(trophy.CompID)?.CupOrderIndex ?? 1 : 0)
                .Take(MostTrophies)
                .ToList()
            ?? [];
        foreach (var trophy in won)
            row.Children.Add(Trophy(TrophyViews.PictureOf(trophy, TrophyViews.OnOwnColour(look)), TrophyViews.NameOf(trophy), ""));
        if (won.Count == 0 && season.LeagueID != 0 && LeagueData.GetLastWinnerClubID(season.LeagueID) is > 0 and var winner)
            row.Children.Add(
                Trophy(
                    TrophyViews.PictureOf(CompetitionType.League, season.LeagueID, Looks.Club((short)winner)),
                    Club.GetName((short)winner, false, false),
                    Translation.GetText("season-champions-name")
                )
            );
        return row;
    }

    private StackPanel Trophy(PictureRecipe? picture, string name, string note)
    {
        double height = compact ? 104 : 188;
        var words = Pose.Column(0, Pose.Text(name, "small", "bold", "clubOn", "name"));
        if (note != "")
            words.Children.Insert(0, Pose.Text(note, "small", "clubOn", "name"));
        foreach (var line in words.Children)
            line.HorizontalAlignment = HorizontalAlignment.Center;
        return new StackPanel
        {
            Width = compact ? 148 : 220,
            Spacing = compact ? 2 : 6,
            Children =
            {
                new Picture(picture, height) { HorizontalAlignment = HorizontalAlignment.Center },
                words,
            },
        };
    }
}
