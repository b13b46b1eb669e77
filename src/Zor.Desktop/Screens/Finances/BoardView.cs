using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Zor.Desktop;

/// <summary>What the board expects of the season, how far board and fans trust the user, and all objectives.</summary>
public sealed class BoardView : DockPanel
{
    /// <summary>The most cards that stand side by side.</summary>
    private const int MostCards = 5;

    public BoardView(ClubBooks books, bool compact)
    {
        VerticalSpacing = FrameSizes.Of(compact).Gap;
        var trust = new ConfidencePanel(books.Confidence, compact, books.HasBoard);
        // After the season this view stands below a heading that already shows the club's colours.
        Control head = books.IsClosed ? trust : Hope(books, trust, compact);
        head[DockProperty] = Dock.Top;
        Children.Add(head);
        if (
            books is { HasBoard: true, Objectives.Count: > 0 }
            && !books.Objectives.Any(objective => objective is { Family: ClubObjectiveType.Comp, IsLong: true })
        )
        {
            var none = Pose.Text(Translation.GetText("no-long-objective"), "small", "t3", "wrap");
            none[DockProperty] = Dock.Bottom;
            Children.Add(none);
        }
        Children.Add(Wishes(books.Objectives, compact).Id("AllObjectives"));
    }

    /// <summary>Places and titles above, as large pictures; figures below.</summary>
    private static Control Wishes(IReadOnlyList<ObjectiveView> wishes, bool compact)
    {
        if (wishes.Count == 0)
            return new Border
            {
                Classes = { "panel" },
                Child = new EmptyNote { Title = Translation.GetText("objectives-next-season") },
            };
        double gap = FrameSizes.Of(compact).Gap;
        var rows = new Grid { RowSpacing = gap };
        var (climbs, counts) = (wishes.Where(wish => wish.Steps != null), wishes.Where(wish => wish.Steps == null));
        // A single picture would be far too wide.
        if (climbs.Count() == 1 && counts.Any())
            return new UniformGrid
            {
                Rows = 1,
                ColumnSpacing = gap,
                Children = { new AimCard(climbs.First(), compact), Cards(counts, counts.Count() > 2 ? 2 : 1, compact) },
            };
        foreach (var cards in climbs.Chunk(MostCards).Concat(counts.Chunk(MostCards)))
        {
            var row = Cards(cards, cards.Length, compact);
            Grid.SetRow(row, rows.RowDefinitions.Count);
            // A row of figures needs little height. Without pictures above them, the figures fill the page.
            rows.RowDefinitions.Add(
                cards[0].Steps != null || !climbs.Any() ? new RowDefinition(1, GridUnitType.Star) : new RowDefinition(GridLength.Auto)
            );
            rows.Children.Add(row);
        }
        return rows;
    }

    private static UniformGrid Cards(IEnumerable<ObjectiveView> wishes, int columns, bool compact)
    {
        double gap = FrameSizes.Of(compact).Gap;
        var cards = new UniformGrid
        {
            Columns = columns,
            ColumnSpacing = gap,
            RowSpacing = gap,
        };
        cards.Children.AddRange(wishes.Select(wish => new AimCard(wish, compact)));
        return cards;
    }

    /// <summary>What the board expects of the season, in the colours of the club.</summary>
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
                asked?.Title ?? ClubAmbition.GetExpectedLeagueObjective(books.Club.League, books.User.expectedLeaguePos),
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
