using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A national team that the user could manage: its colours, its strength, what it has won and what it expects.</summary>
public sealed class NationCard : Border
{
    /// <param name="note">What is special about the offer; none for an ordinary one.</param>
    /// <param name="buttons">The user's answers to the offer.</param>
    public NationCard(InternationalTeam team, bool isLarge, string? note, params Button[] buttons)
    {
        Classes.Add("raise");
        ClipToBounds = true;
        var hope = Pose.Text(NationTexts.ExpectationOf(team), "bold", "wrap");
        hope.MaxLines = 3;
        var facts = Pose.Column(
            0,
            JobCard.Stars("team-strength", stars => Helpers.CalculateStarRating(stars, team.Squad.Top15DisplayRating)),
            JobCard.Fact("int-world-titles", Titles(team, (int)CompetitionID.FifaWorldCup)),
            JobCard.Fact("int-continental-titles", Titles(team, (int)Competition.GetCompetitionForInternationalTeam(team.ContinentID))),
            new Border
            {
                Classes = { "rule" },
                Background = Paint.Line,
                Opacity = .5,
            },
            Pose.Column(2, Pose.Text(Translation.GetText("expectations"), "small", "t2"), hope)
        );
        facts.Children[^1].Margin = new Thickness(0, 8, 0, 0);
        facts.Children[^1].Height = 78;
        facts.Margin = new Thickness(16, 8, 16, 0);
        DockPanel.SetDock(facts, Dock.Bottom);
        Child = new DockPanel { Children = { JobCard.Buttons(isLarge, buttons), facts, Ground(team, isLarge, note) } };
    }

    private static TextBlock Titles(InternationalTeam team, int tournament) =>
        Pose.Text(
            $"{Game.GetInstance().g_competitions.GetValueOrDefault(tournament)?.Honours.Values.Count(winner => winner == team.AssociationID) ?? 0}×",
            "bold"
        );

    private static Panel Ground(InternationalTeam team, bool isLarge, string? note)
    {
        var look = Looks.Nation(team.AssociationID);
        var colours = ClubPaint.Of(look);
        double badge = isLarge ? 148 : 96;
        var name = Pose.Text(team.Name, isLarge ? "title" : "heading", "wrap");
        (name.Foreground, name.TextAlignment) = (colours.On, Avalonia.Media.TextAlignment.Center);
        var words = Pose.Column(12, new Picture(look.Badge, badge), name);
        words.VerticalAlignment = VerticalAlignment.Center;
        words.Margin = new Thickness(12);
        var ground = new Panel { ClipToBounds = true, Children = { PitchLines.OfCard(colours), words } };
        if (note != null)
            ground.Children.Add(
                new Border
                {
                    Background = Paint.OverScene,
                    Padding = new Thickness(12, 6),
                    VerticalAlignment = VerticalAlignment.Top,
                    Child = Pose.Text(note, "small", "gold", "wrap"),
                }
            );
        return ground;
    }
}
