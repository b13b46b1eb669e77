using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The matches for which the squad is chosen: the next one, and the current or next tournament.</summary>
public sealed class NextMatches : Border
{
    public NextMatches(InternationalTeam team)
    {
        Classes.Add("panel");
        var content = Pose.Column(20);
        content.Margin = new Thickness(16, 14);
        content.Children.Add(Pose.Text(Translation.GetText("next-fixture"), "panelTitle"));
        if (team.NextFixure is { } next)
        {
            var opponent = Looks.Team(next.OpponentId(team.AssociationID), GameMode.International);
            var line = Line(
                opponent?.Badge ?? new PlaceholderRecipe(PlaceholderKind.Club),
                opponent?.Name ?? Translation.GetText("tba"),
                Written.List([MatchTexts.Day(next.Time), TimeDateHelpers.FormatTimeOnly(next.Time)]),
                MatchTexts.Occasion(next),
                StadiumData.GetName(next.stadiumid)
            );
            if (opponent != null && NextFixturePanel.FormOf(opponent.Id) is { Length: > 0 } form)
                ((Panel)line.Children[^1]).Children.Add(
                    new FormStrip
                    {
                        Size = 20,
                        Form = form,
                        HorizontalAlignment = HorizontalAlignment.Left,
                        Margin = new Thickness(0, 6, 0, 0),
                    }
                );
            content.Children.Add(line);
        }
        else if (team.RoundAhead() is { } round)
            content.Children.Add(
                Line(
                    new PlaceholderRecipe(PlaceholderKind.Club),
                    Translation.GetText("tba"),
                    round.DayInWords,
                    round.Title,
                    team.MayStillGoOut ? Translation.GetText("int-if-we-go-on") : ""
                )
            );
        else
            content.Children.Add(Pose.Text(Translation.GetText("no-more-fixtures"), "t2", "wrap"));
        content.Children.Add(Pose.Text(NationTexts.TitleOfTournament(team), "panelTitle"));
        var open = team.OpenTournament;
        content.Children.Add(
            (open ?? team.TournamentAhead) is { } tournament
                ? Line(
                    TrophyImageController.GetInternationalTrophyImage(tournament.ID),
                    tournament.PackName,
                    TimeDateHelpers.FullDate(tournament.NextStart),
                    tournament.NextHost is > 0 and var host ? CountryData.GetName(host) : "",
                    open == null ? "" : Translation.GetText("int-entrants-open")
                )
                : Pose.Text(Translation.GetText("no-current-comp"), "t2", "wrap")
        );
        Child = new ScrollViewer { Content = content };
    }

    private static DockPanel Line(PictureRecipe? picture, string name, params string[] facts)
    {
        var words = Pose.Column(2, Pose.Text(name, "sub", "wrap"));
        foreach (string fact in facts.Where(fact => fact != ""))
            words.Children.Add(Pose.Text(fact, "small", "t2", "wrap"));
        words.VerticalAlignment = VerticalAlignment.Center;
        return new DockPanel
        {
            HorizontalSpacing = 14,
            Children =
            {
                new Picture(picture, 72) { VerticalAlignment = VerticalAlignment.Center },
                words,
            },
        };
    }
}
