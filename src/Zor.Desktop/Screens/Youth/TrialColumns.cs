using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The columns of the academy's tables.</summary>
public static class TrialColumns
{
    /// <summary>Boys on trial, each with a large picture.</summary>
    /// <param name="face">The height of the picture.</param>
    public static IReadOnlyList<Column<TrialView>> OnTrial(double face) =>
        [
            Portrait(face),
            Columns.Of<TrialView, TrialNameCell>(
                "PlayerName",
                "Squad-Name",
                250,
                (cell, boy) => cell.Show(boy.Player),
                0,
                boy => boy.Player.FullName,
                HorizontalAlignment.Left
            ) with
            {
                IsTransparent = true,
            },
            OfPlayer(PlayerColumns.Position),
            Columns.Of<TrialView, RatingPair>(
                "Rating",
                "Squad-Rating",
                104,
                (cell, boy) => (cell.OldRating, cell.NewRating) = (boy.Prediction.LowerRating, boy.Prediction.UpperRating),
                0,
                boy => boy.Prediction.UpperRating,
                make: () => new RatingPair { Size = 40 }
            ),
            Potential(40),
            Chemistry,
        ];

    /// <summary>The columns for boys whom the club has signed.</summary>
    /// <param name="face">The height of the picture.</param>
    public static IReadOnlyList<Column<TrialView>> Signed(double face) =>
        [
            Portrait(face),
            OfPlayer(PlayerColumns.Name),
            OfPlayer(PlayerColumns.Position),
            OfPlayer(PlayerColumns.Age),
            OfPlayer(PlayerColumns.Rating),
            Potential(30),
            Columns.Of<TrialView, GameIcon>(
                "Trend",
                "player-trend",
                60,
                ShowTrend,
                1,
                boy => (int)boy.Player.Trend,
                make: () => new GameIcon { Size = 22 }
            ),
            Chemistry,
            OfPlayer(PlayerColumns.Played),
            OfPlayer(PlayerColumns.Average),
            OfPlayer(PlayerColumns.Value),
        ];

    private static Column<TrialView> Chemistry =>
        Columns.Text<TrialView>(
            "Chemistry",
            "chemistry",
            76,
            boy =>
                Translation.GetText(
                    boy.Chemistry switch
                    {
                        RGYBCompatibility.High => "chemistry-high",
                        RGYBCompatibility.Medium => "chemistry-medium",
                        _ => "chemistry-low",
                    }
                ),
            3,
            boy => (int)boy.Chemistry,
            "t2"
        );

    private static Column<TrialView> Potential(double size) =>
        Columns.Of<TrialView, RatingPair>(
            "Potential",
            "potential",
            size * 2.6,
            (cell, boy) => (cell.OldRating, cell.NewRating) = (boy.Prediction.LowerPotential, boy.Prediction.UpperPotential),
            0,
            boy => boy.Prediction.UpperPotential,
            make: () => new RatingPair { Size = size }
        );

    private static Column<TrialView> OfPlayer(Column<PlayerView> column) =>
        new()
        {
            Id = column.Id,
            IsTransparent = column.IsTransparent,
            Heading = column.Heading,
            Width = column.Width,
            IsFixed = column.IsFixed,
            Align = column.Align,
            Priority = column.Priority,
            Key = column.Key is { } key ? boy => key(boy.Player) : null,
            Longest = column.Longest,
            Make = column.Make,
            Fill = (cell, boy) => column.Fill(cell, boy.Player),
        };

    private static Column<TrialView> Portrait(double size) =>
        Columns.Of<TrialView, Border>(
            "PlayerImage",
            "",
            size,
            ShowPortrait,
            0,
            isFixed: true,
            make: () =>
                new Border
                {
                    Width = size,
                    Height = size,
                    CornerRadius = new CornerRadius(6),
                    ClipToBounds = true,
                    Child = new Picture { Width = size, Height = size },
                }
        );

    private static void ShowPortrait(Border cell, TrialView boy)
    {
        cell.Background = ClubPaint.Of(boy.Player.Club).Fill;
        ((Picture)cell.Child!).Recipe = boy.Player.Face;
    }

    private static void ShowTrend(GameIcon cell, TrialView boy) =>
        (cell.Icon, cell.Foreground) = boy.Player.Trend switch
        {
            RatingTrend.Rising => ("developing", Paint.Pos),
            RatingTrend.Falling => ("decline", Paint.Neg),
            _ => ("nochange", Paint.T2),
        };
}
