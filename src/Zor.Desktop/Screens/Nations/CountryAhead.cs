using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The next tournament of the user's country, and its ground with the day of the next match there.</summary>
public sealed class CountryAhead : Border
{
    public CountryAhead(InternationalTeam team, bool compact)
    {
        Node.SetId(this, "Ahead");
        Classes.Add("panel");
        double size = compact ? 52 : 92;
        var lines = Pose.Column(compact ? 10 : 16);
        var open = team.OpenTournament;
        if ((open ?? team.TournamentAhead) is { } tournament)
        {
            var button = new Button
            {
                Classes = { "bare" },
                HorizontalAlignment = HorizontalAlignment.Stretch,
                Content = Line(
                    new Picture(TrophyImageController.GetInternationalTrophyImage(tournament.ID), size),
                    size,
                    NationTexts.TitleOfTournament(team),
                    tournament.PackName,
                    NationTexts.HostAndStart(tournament),
                    open == null ? "" : Translation.GetText("int-entrants-open")
                ),
            };
            UI.GetInstance().Link(button, Constants.INTERNATIONALCUP_TABLE_SCREEN, tournament.ID);
            lines.Children.Add(button);
        }
        var coming = Game.GetInstance().g_season.Schedule.GetFixturesForInternationalTeam(team.AssociationID, includePastFixtures: false);
        if (team.StadiumID is > 0 and var ground)
        {
            var next = coming.Find(match => !match.IsPlayed && match.stadiumid == ground);
            string title = Translation.GetText("stadium");
            lines.Children.Add(
                Line(
                    new Picture(BuildingRecipe.Of(GroundLook.OfStadium(ground), Looks.Nation(team.AssociationID)), size * 1.5, size),
                    size,
                    next == null ? title : Written.List([title, MatchTexts.Day(next.Time)]),
                    StadiumData.GetName(ground),
                    Translation.GetText("count-seats", ("Count", StadiumData.GetSize(ground).ToString("N0", AppState.Culture)))
                )
            );
        }
        IsVisible = lines.Children.Count > 0;
        lines.Margin = new Thickness(16, compact ? 8 : 14);
        Child = lines;
    }

    /// <summary>Both pictures have the same width, so that the texts begin at the same place.</summary>
    private static DockPanel Line(Picture picture, double size, string title, string name, params string[] facts)
    {
        var words = Pose.Column(0, Pose.Label(title, "caption", "t3"), Pose.Label(name, "sub"));
        foreach (string fact in facts.Where(fact => fact != ""))
            words.Children.Add(Pose.Label(fact, "small", "t2"));
        words.VerticalAlignment = VerticalAlignment.Center;
        picture.HorizontalAlignment = HorizontalAlignment.Center;
        return new DockPanel
        {
            HorizontalSpacing = 14,
            Children =
            {
                new Panel { Width = size * 1.5, Children = { picture } },
                words,
            },
        };
    }
}
