using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The columns of the training report.</summary>
public static class TrainingColumns
{
    private static readonly Column<PlayerView> Trend = Columns.Of<PlayerView, PotentialCell>(
        "Trend",
        "training-trend",
        56,
        (cell, player) => cell.Show(player.Trend, null),
        3,
        player => player.Trend
    );

    private static readonly Column<PlayerView> Progress = Columns.Of<PlayerView, ProgressCell>(
        "Progress",
        "training-progress",
        140,
        (cell, player) => cell.Show(player.Training!, player.Trend),
        0,
        player => player.Training!.Rating,
        HorizontalAlignment.Right
    );

    private static readonly Column<PlayerView> Last = Columns.Of<PlayerView, TextBlock>(
        "LastGain",
        "training-last-gain",
        92,
        ShowLast,
        1,
        player => player.Training!.Last,
        HorizontalAlignment.Right,
        make: () => new TextBlock { TextAlignment = TextAlignment.End }
    );

    private static readonly Column<PlayerView> Chemistry = Columns.Of<PlayerView, GainCell>(
        "Chemistry",
        "abbv-team-chemistry",
        72,
        (cell, player) => cell.Show(player.ChemistryText, player.Training!.Gain.Chemistry),
        2,
        player => player.Chemistry,
        HorizontalAlignment.Right
    );

    private static readonly Column<PlayerView> Condition = Columns.Of<PlayerView, GainCell>(
        "Condition",
        "fitness-title",
        84,
        (cell, player) => cell.Show(Written.Percent(player.Fitness, "0"), player.Training!.Gain.Fitness, Bands.Fitness(player.Fitness)),
        1,
        player => player.Fitness,
        HorizontalAlignment.Right
    );

    public static IReadOnlyList<Column<PlayerView>> All { get; } =
    [
        PlayerColumns.Position,
        PlayerColumns.Face,
        PlayerColumns.Name,
        PlayerColumns.Age,
        PlayerColumns.Rating,
        Trend,
        Progress,
        Last,
        Chemistry,
        Condition,
    ];

    private static void ShowLast(TextBlock cell, PlayerView player)
    {
        double? change = player.Training!.Last is { } last ? Math.Round(last, 2) : null;
        cell.Text = change switch
        {
            null => Columns.Missing,
            0 => "0",
            _ => Cultures.Signed(change.Value, "0.00"),
        };
        cell.Foreground = change switch
        {
            > 0 => Paint.Pos,
            < 0 => Paint.Neg,
            _ => Paint.T3,
        };
    }
}
