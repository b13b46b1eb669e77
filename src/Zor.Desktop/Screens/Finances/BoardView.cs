using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Zor.Desktop;

/// <summary>What the season is meant to bring, how far board and fans trust the user, and all that the board asks of him.</summary>
public sealed class BoardView : DockPanel
{
    /// <summary>Side by side.</summary>
    private const int MostCards = 5;

    public BoardView(ClubBooks books, bool compact)
    {
        VerticalSpacing = FrameSizes.Of(compact).Gap;
        var trust = new ConfidencePanel(books.Confidence, compact);
        // The end of a season has the club in its colours above.
        Control head = books.IsClosed ? trust : Hope(books, trust, compact);
        head[DockProperty] = Dock.Top;
        Children.AddRange([head, Wishes(books.Objectives, compact).Id("AllObjectives")]);
    }

    /// <summary>Places and titles above, as large pictures; figures below.</summary>
    private static Control Wishes(IReadOnlyList<ObjectiveView> wishes, bool compact)
    {
        if (wishes.Count == 0)
            return new Border
            {
                Classes = { "panel" },
                Child = new EmptyNote { Title = Translation.GetText("no-objectives-yet") },
            };
        double gap = FrameSizes.Of(compact).Gap;
        var rows = new Grid { RowSpacing = gap };
        var (climbs, counts) = (wishes.Where(wish => wish.Steps != null), wishes.Where(wish => wish.Steps == null));
        foreach (var cards in climbs.Chunk(MostCards).Concat(counts.Chunk(MostCards)))
        {
            var row = new UniformGrid
            {
                Rows = 1,
                ColumnSpacing = gap,
                [Grid.RowProperty] = rows.RowDefinitions.Count,
            };
            row.Children.AddRange(cards.Select(wish => new AimCard(wish, compact)));
            // Figures need little room; without pictures above them they share the page.
            rows.RowDefinitions.Add(
                cards[0].Steps != null || !climbs.Any() ? new RowDefinition(1, GridUnitType.Star) : new RowDefinition(GridLength.Auto)
            );
            rows.Children.Add(row);
        }
        return rows;
    }

    /// <summary>What the season is meant to bring, in the colours of the club.</summary>
    private static ClubGround Hope(ClubBooks books, ConfidencePanel trust, bool compact)
    {
        var asked = books.Objectives.FirstOrDefault(objective => objective is { Family: ClubObjectiveType.Comp, IsLong: false });
        return new(
            new BadgeRecipe(Looks.Club(books.Club.ID)),
            trust,
            compact,
            scene: null,
            Pose.Text(Translation.GetText("board-expects"), compact ? "bold" : "sub"),
            Pose.Text(
                asked?.Title ?? ClubAmbition.GetExpectedLeagueObjective(books.Club.League.NumTeams, books.User.expectedLeaguePos),
                compact ? "title" : "xl",
                "wrap"
            ),
            Pose.Text(
                books.Place > 0 ? Translation.GetText("place-in-league", ("Place", Helpers.GetOrdinalString(books.Place, false))) : "",
                compact ? "bold" : "sub"
            )
        );
    }
}
