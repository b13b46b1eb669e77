using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// The investor of a club that the user has founded: what he wants, how far the club has come, what he pays, and how much time is left.
/// </summary>
public sealed class InvestorView : DockPanel
{
    public InvestorView(InvestorObjective investor, ClubConfidence confidence, bool compact)
    {
        if (investor.Objective is not { } objective)
        {
            Children.Add(
                new Border
                {
                    Classes = { "panel" },
                    Child = new EmptyNote { Title = Translation.GetText("no-investor") },
                }
            );
            return;
        }
        double gap = FrameSizes.Of(compact).Gap;
        // The card below says how it went. What has been judged is wanted no longer, and nothing is paid for it.
        TextBlock[] words = IsOpen(objective)
            ?
            [
                Pose.Text(Translation.GetText("objective"), compact ? "bold" : "sub"),
                Pose.Text(objective.GetTitle(), compact ? "title" : "xl", "wrap"),
            ]
            : [Pose.Text(investor.InvestorName, compact ? "title" : "xl", "wrap")];
        VerticalSpacing = gap;
        Children.AddRange([
            new Grid
            {
                ColumnDefinitions = new ColumnDefinitions("*,*"),
                ColumnSpacing = gap,
                Children = { new AimCard(new ObjectiveView(objective), compact), Terms(investor, compact) },
                [DockProperty] = Dock.Bottom,
            },
            new ClubGround(
                PackagedPictures.Find(investor.InvestorImage),
                new ConfidencePanel(confidence, compact, hasBoard: false) { MaxWidth = compact ? 270 : 400 },
                compact,
                scene: Wanted(objective),
                words
            ),
        ]);
    }

    private static bool IsOpen(ClubObjectivesData objective) => objective is { Completed: false, Failed: false };

    /// <summary>A picture of the building that the investor wants, or of the ground when he wants something else.</summary>
    private static BuildingRecipe Wanted(ClubObjectivesData objective)
    {
        short club = Game.GetCurrentUserClubID();
        var look = Looks.Club(club);
        return objective is FinancialObjective { Kind.Building: { } facility }
            ? BuildingRecipe.Of(facility, look)
            : BuildingRecipe.Of(GroundLook.Of(club), look);
    }

    private static Border Terms(InvestorObjective investor, bool compact)
    {
        var facts = new Grid { ColumnDefinitions = new ColumnDefinitions("*,Auto") };
        var content = Pose.Column(compact ? 4 : 12, facts);
        Add("initial-invest", MonetaryHelpers.GetValueText(investor.InitialInvestment, false));
        if (IsOpen(investor.Objective!))
        {
            Add("reward", MonetaryHelpers.GetValueText(investor.CompletionReward, false), "gold");
            Add("duration", Translation.GetText("one-season"));
            Add("time-remaining-word", Counted.TimeLeft(Season.DaysTilSeasonEnd));
        }
        var terms = Pose.Filled(investor.InvestorName, content);
        Grid.SetColumn(terms, 1);
        return terms;

        void Add(TextKey name, string value, string colour = "name") =>
            facts.AddLine(
                1,
                Pose.Text(Translation.GetText(name), compact ? "" : "sub", "t2", "name"),
                Pose.Text(value, compact ? "heading" : "title", colour)
            );
    }
}
