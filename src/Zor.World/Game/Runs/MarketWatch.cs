namespace Zor.World;

/// <summary>Looks for moves that cannot be, and for clubs that buy with money that they have not got.</summary>
public sealed class MarketWatch(Game game, Action<FormattableString> find)
{
    private DateTime last = game.CurrentDate;

    private List<short> inDebt = [];

    /// <summary>All that has happened since the last time.</summary>
    public void Check()
    {
        var moves = game
            .transfersControllerInstance.HistoryManager.HistorySince(last)
            .FindAll(move => move is { ClubBidFromId: > 0, Type: not eType.LoanReturn });
        foreach (var day in moves.GroupBy(move => (move.PlayerId, move.Date.Date)).Where(day => day.Count() > 1))
            find($"{Name(day.Key.PlayerId)} joined {day.Count()} clubs on {day.Key.Date:yyyy-MM-dd}");
        foreach (var move in moves.Where(move => move.ClubBidFromId == move.ClubBidToId))
            find($"{Name(move.PlayerId)} moved from {move.ClubBidToData?.Name} to the same club");
        last = game.CurrentDate;
        foreach (
            var squads in game
                .g_ClubData.Values.SelectMany(club => club.squad.players, (club, player) => (club, player))
                .GroupBy(entry => entry.player, entry => entry.club)
        )
            if (squads.Count() > 1 || squads.First().ID != Game.playerData(squads.Key).ClubId)
                find(
                    $"{Name(squads.Key)} of club {Game.playerData(squads.Key).ClubId} is in the squads of {string.Join(", ", squads.Select(club => club.Name))}"
                );
        foreach (short id in inDebt)
            if (
                moves.Exists(move => move.ClubBidFromId == id && move.IsPaidTransfer)
                && !moves.Exists(move => move.ClubBidToId == id && move.IsPaidTransfer)
            )
                find($"{Game.clubData(id)?.Name} had no money, sold nobody and bought all the same");
        inDebt = game.g_ClubData.Values.Where(club => club.TransferBudget < 0).Select(club => club.ID).ToList();
    }

    private static string Name(int player) => $"{Game.playerData(player).Name} ({player})";
}
