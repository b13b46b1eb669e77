namespace Zor.World;

/// <summary>What the clubs of the world did on the transfer market in a season.</summary>
public sealed record MarketOutcome(string Season, int Transfers, long Fees, int Loans, int FreeSignings, IReadOnlyList<Transfer> Dearest)
{
    private const int HowManyDearest = 5;

    public static List<MarketOutcome> Of(Game game) =>
        game
            .transfersControllerInstance.HistoryManager.History.GroupBy(move => move.SeasonId)
            .Select(season =>
            {
                var paid = season.Where(move => move.IsPaidTransfer).ToList();
                return new MarketOutcome(
                    season.Key,
                    paid.Count,
                    paid.Sum(move => (long)move.Amount),
                    season.Count(move => move.Type == eType.Loan),
                    season.Count(move => move is { Type: eType.FreeAgent, ClubBidFromId: > 0 }),
                    paid.OrderByDescending(move => move.Amount).Take(HowManyDearest).ToList()
                );
            })
            .ToList();
}
