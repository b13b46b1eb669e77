using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What the season is meant to bring, how far board and fans trust the user, and all that the board asks of him.</summary>
public sealed class BoardView : Grid
{
    private static readonly (ClubObjectiveType Family, TextKey Title)[] Families =
    [
        (ClubObjectiveType.Comp, "comp-objectives"),
        (ClubObjectiveType.Financial, "finance-objectives"),
        (ClubObjectiveType.Growth, "club-growth-objectives"),
    ];

    public BoardView(ClubBooks books, bool compact)
    {
        double gap = FrameSizes.Of(compact).Gap;
        var trust = new ConfidencePanel(books.Confidence, compact) { [RowProperty] = 1 };
        var judges = new Grid
        {
            RowDefinitions = new RowDefinitions("*,Auto"),
            RowSpacing = gap,
            Children = { Hope(books, compact), trust },
        };
        var objectives = new Grid { RowSpacing = gap, [ColumnProperty] = 1 }.Id("AllObjectives");
        foreach (var (family, title) in Families)
        {
            var asked = books.Objectives.Where(objective => objective.Family == family).ToList();
            if (asked.Count == 0)
                continue;
            objectives.Children.Add(
                new ObjectivesPanel(Translation.GetText(title), asked, compact) { [RowProperty] = objectives.RowDefinitions.Count }
            );
            // A panel is as high as what it holds.
            objectives.RowDefinitions.Add(new RowDefinition(asked.Count, GridUnitType.Star));
        }
        if (objectives.Children.Count == 0)
            objectives.Children.Add(
                new Border
                {
                    Classes = { "panel" },
                    Child = new EmptyNote { Title = Translation.GetText("no-objectives-yet") },
                }
            );
        ColumnDefinitions = new ColumnDefinitions("2*,3*");
        ColumnSpacing = gap;
        Children.AddRange([judges, objectives]);
    }

    /// <summary>What the season is meant to bring, in the colours of the club.</summary>
    private static ClubGround Hope(ClubBooks books, bool compact)
    {
        var asked = books.Objectives.FirstOrDefault(objective => objective is { Family: ClubObjectiveType.Comp, IsLong: false });
        return new(
            new BadgeRecipe(Looks.Club(books.Club.ID)),
            compact,
            Pose.Text(Translation.GetText(books.IsClosed ? "board-expected" : "board-expects")),
            Pose.Text(
                asked?.Title ?? ClubAmbition.GetExpectedLeagueObjective(books.Club.League.NumTeams, books.User.expectedLeaguePos),
                compact ? "heading" : "title",
                "wrap"
            ),
            Pose.Text(
                books.Place > 0 ? Translation.GetText("place-in-league", ("Place", Helpers.GetOrdinalString(books.Place, false))) : ""
            )
        );
    }
}
