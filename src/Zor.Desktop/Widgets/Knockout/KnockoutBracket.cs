using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// The rounds of a knockout competition side by side, up to the final. Each tie stands beside the two from which its clubs come.
/// </summary>
public sealed class KnockoutBracket : Grid
{
    private const double WidestTie = 460;

    /// <summary>If a round has more ties than this, there is no room for the matches of each tie.</summary>
    private const int MostWithLegs = 4;

    public KnockoutBracket(IReadOnlyList<KnockoutRound> rounds, bool compact)
    {
        RowDefinitions = new RowDefinitions("Auto,*");
        foreach (var (number, round) in rounds.Index())
        {
            if (number > 0)
            {
                ColumnDefinitions.Add(new ColumnDefinition(compact ? 16 : 32, GridUnitType.Pixel));
                Add(new BracketLines(rounds[number - 1].Ties.Count, round.Ties.Count), 1);
            }
            ColumnDefinitions.Add(new ColumnDefinition(1, GridUnitType.Star) { MaxWidth = WidestTie });
            Add(
                new StackPanel
                {
                    Margin = new Thickness(0, 0, 0, compact ? 4 : 12),
                    Children =
                    {
                        new TextBlock { Classes = { "panelTitle", "name" }, Text = round.Name },
                        new TextBlock { Classes = { "small", "t2", "name" }, Text = round.When },
                    },
                },
                0
            );
            var ties = new Grid();
            foreach (var (place, tie) in round.Ties.Index())
            {
                ties.RowDefinitions.Add(new RowDefinition(1, GridUnitType.Star));
                ties.Children.Add(new TieBox(tie, compact, round.Ties.Count <= MostWithLegs) { [RowProperty] = place });
            }
            Add(ties, 1);
        }
    }

    private void Add(Control part, int row)
    {
        SetColumn(part, ColumnDefinitions.Count - 1);
        SetRow(part, row);
        Children.Add(part);
    }
}
