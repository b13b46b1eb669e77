using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The columns of tables with transfers.</summary>
public static class MoveColumns
{
    public static Column<MoveView> From { get; } =
        Columns.Of<MoveView, ClubCell>(
            "ClubFrom",
            "club-from",
            180,
            (cell, move) => cell.Show(move.From, move.FromName),
            0,
            move => move.FromName,
            HorizontalAlignment.Left,
            make: () => new ClubCell { IsLink = true }
        );

    public static Column<MoveView> To { get; } =
        Columns.Of<MoveView, ClubCell>(
            "ClubTo",
            "club-to",
            180,
            (cell, move) => cell.Show(move.To, move.ToName),
            0,
            move => move.ToName,
            HorizontalAlignment.Left,
            make: () => new ClubCell { IsLink = true }
        );

    public static Column<MoveView> Fee { get; } =
        Columns.Of<MoveView, TextBlock>(
            "TransferFee",
            "amount",
            70,
            (cell, move) => cell.Text = move.FeeText,
            0,
            move => move.Fee,
            HorizontalAlignment.Right,
            make: () => new TextBlock { Classes = { "bold" } }
        ) with
        {
            StartsHigh = true,
            Longest = () => [MonetaryHelpers.GetValueTextPrecise(444_550_000, true)],
        };

    public static Column<MoveView> Date { get; } =
        Columns.Text<MoveView>(
            "Date",
            "date",
            96,
            move => TimeDateHelpers.FormatShortDateForVersion(move.Date),
            2,
            move => move.Date,
            "t2"
        ) with
        {
            StartsHigh = true,
        };

    /// <summary>The columns that describe the player.</summary>
    public static IReadOnlyList<Column<MoveView>> Player { get; } =
    [
        Columns.Of<MoveView, PositionChip>(
            "Position",
            "Squad-Position",
            92,
            (cell, move) => cell.Position = move.Player.Position,
            1,
            move => move.Player.FavouredPosition,
            HorizontalAlignment.Left
        ),
        Columns.Of<MoveView, Picture>(
            "PlayerImage",
            "",
            32,
            (cell, move) => cell.Recipe = move.Player.Face,
            3,
            isFixed: true,
            make: () => new Picture { Width = 32, Height = 32 }
        ),
        Columns.Of<MoveView, PlayerNameCell>(
            "PlayerName",
            "Squad-Name",
            190,
            (cell, move) => cell.Show(move.Player),
            0,
            move => move.Player.FullName,
            HorizontalAlignment.Left
        ) with
        {
            IsTransparent = true,
            Aside = ("Squad-Nat", move => move.Player.Country),
        },
        Columns.Number<MoveView>("PlayerAge", "Squad-Age", 32, move => move.Player.Age, 3),
        Columns.Of<MoveView, RatingHexagon>(
            "RatingHexagon",
            "Squad-Rating",
            44,
            (cell, move) => cell.Rating = move.Player.Rating,
            0,
            move => move.Player.Rating,
            make: () => new RatingHexagon { Size = 30 }
        ) with
        {
            StartsHigh = true,
        },
    ];

    public static Column<MoveView> Value { get; } =
        Columns.Money<MoveView>("PlayerValue", "Squad-Value", 58, move => move.Player.IsRetired ? null : move.Player.Value, 3, "t2") with
        {
            StartsHigh = true,
        };

    /// <summary>A table of transfers. A press opens the player.</summary>
    public static Table<MoveView> Table(IEnumerable<Transfer> moves, params Column<MoveView>[] more)
    {
        var known = Game.GetInstance().g_PlayerData;
        var table = new Table<MoveView>([.. Player, .. more])
        {
            Items = [.. moves.Where(move => known.ContainsKey(move.PlayerId)).Select(MoveView.Of)],
            IsDense = true,
        };
        table.NoData.Title = Translation.GetText("no-moves-yet");
        table.OnRowPress<MoveView>(move => UI.Current?.ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, move.Player.Id, forceRedraw: true));
        return table;
    }
}
