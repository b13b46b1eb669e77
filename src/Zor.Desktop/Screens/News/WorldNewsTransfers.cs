using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The most expensive transfers of the season.</summary>
public sealed class WorldNewsTransfers : Border
{
    private const int MaxTransfersDisplayed = 20;

    public WorldNewsTransfers()
    {
        Classes.Add("panel");
        var moves = TransferSearch
            .TopPaidTransfers()
            .Where(move => Game.GetInstance().g_PlayerData.ContainsKey(move.PlayerId))
            .Take(MaxTransfersDisplayed);
        var table = MoveColumns.Table([], MoveColumns.From, MoveColumns.To, MoveColumns.Fee, MoveColumns.Date);
        // Some clubs don't publish the fee, so a text replaces it.
        table.Items = [.. moves.Select(move => MoveView.Of(move) with { FeeText = MonetaryHelpers.GetTransferText(move) })];
        table.IsDense = false;
        Child = table;
    }
}
