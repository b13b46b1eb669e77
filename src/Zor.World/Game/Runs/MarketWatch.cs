namespace Zor.World;

/// <summary>
/// Checks the transfer market for impossible moves, for clubs that spend money they don't have, and for whether clubs still buy and sell
/// over the years.
/// </summary>
public sealed class MarketWatch(Game game, WorldFigures figures, Action<FormattableString> find)
{
    private const int RichClubs = 10;
    private const double MostOfTheRich = 0.25;

    /// <summary>
    /// Seasons are compared with the second one. In the first, clubs have full budgets and squads that no market has formed.
    /// </summary>
    private const int SeasonToCompareWith = 1;

    private const double MostChange = 0.25;

    private const int VeteranAge = 33;
    private const int PriceOfStars = 10_000_000;
    private const int OldestTalent = 23;

    private DateTime last = game.CurrentDate;

    private List<short> inDebt = [];

    /// <summary>Checks the transfers since the last call.</summary>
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
        var poor = game.g_ClubData.Values.Where(club => club is { TransferBudget: < 0, IsUserManaged: false }).ToList();
        foreach (var club in poor.Where(club => !inDebt.Contains(club.ID)))
            find($"{club.Name} has a transfer budget of {club.TransferBudget}");
        inDebt = poor.ConvertAll(club => club.ID);
    }

    /// <summary>Called when most countries have begun a new season, in which the budgets of their clubs are renewed.</summary>
    public void CheckClubs()
    {
        // The user's club is left out: it spends other money than this budget, and its squad is filled up during the morning.
        var clubs = game.g_LeagueData.Values.SelectMany(league => league.Clubs).Where(club => !club.IsUserManaged).ToList();
        foreach (var club in clubs.Where(club => club.squad.NumKeepers < Club.MinNumGoalkeepers))
            find($"{club.Name} begins the season with {club.squad.NumKeepers} keepers");
        var budgets = clubs.Select(club => Math.Max(0, (double)club.TransferBudget)).OrderDescending().ToList();
        double rich = budgets.Take(RichClubs).Sum() / budgets.Sum();
        if (rich > MostOfTheRich)
            find($"the {RichClubs} richest clubs hold {rich:P0} of all transfer budgets, more than {MostOfTheRich:P0}");
    }

    /// <summary>Called when a year of the market is over.</summary>
    public void NoteVeterans() =>
        figures.Note(
            WorldFigure.DearVeterans,
            game.CurrentDate.Year,
            game.transfersControllerInstance.HistoryManager.HistorySince(game.CurrentDate.AddYears(-1))
                .Count(move =>
                    move is { IsPaidTransfer: true, Amount: >= PriceOfStars } && move.playerData.AgeAtDate(move.Date) >= VeteranAge
                )
        );

    public void NoteLoans() =>
        figures.Note(
            WorldFigure.OnLoan,
            game.CurrentDate.Year,
            game.transfersControllerInstance.LoanManager.ReturnManager.ReturnDates.Count
        );

    /// <summary>Notes how many of the players sold to Europe by played leagues elsewhere are young. Most should be.</summary>
    public void NoteEmigrants()
    {
        var bought = game
            .transfersControllerInstance.HistoryManager.HistorySince(game.CurrentDate.AddYears(-1))
            .FindAll(move =>
                move.IsPaidTransfer && IsInEurope(move.ClubBidFromData) && !IsInEurope(move.ClubBidToData) && IsPlayed(move.ClubBidToData)
            );
        if (bought.Count > 0)
            figures.Note(
                WorldFigure.YoungEmigrants,
                game.CurrentDate.Year,
                100.0 * bought.Count(move => move.playerData.AgeAtDate(move.Date) <= OldestTalent) / bought.Count
            );

        static bool IsInEurope(Club? club) => club != null && CountryData.GetContinent(club.AssociationID) == (int)Continent.Europe;
    }

    /// <summary>Called when the user's country has begun a new season. Only transfers between clubs of played leagues count.</summary>
    public void CheckSeason()
    {
        var seasons = game
            .transfersControllerInstance.HistoryManager.History.Where(move =>
                move.IsPaidTransfer && IsPlayed(move.ClubBidFromData) && IsPlayed(move.ClubBidToData)
            )
            .CountBy(move => move.SeasonId)
            .Where(season => season.Key != Season.GetCurrentSeasonID())
            .ToList();
        if (seasons.Count <= SeasonToCompareWith + 1)
            return;
        var (usual, last) = (seasons[SeasonToCompareWith], seasons[^1]);
        // In a small market a difference of some dozens is mere chance.
        if (Math.Abs(last.Value - usual.Value) > usual.Value * MostChange + 2 * Math.Sqrt(usual.Value))
            find($"{last.Value} players were bought in {last.Key} against {usual.Value} in {usual.Key}");
    }

    private bool IsPlayed(Club? club) => club != null && game.ChosenCountries.Contains(club.AssociationID);

    private static string Name(int player) => $"{Game.playerData(player).Name} ({player})";
}
