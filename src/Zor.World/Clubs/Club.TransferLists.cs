namespace Zor.World;

public partial class Club
{
    private const int SquadThatSells = 27;
    private const int LargeSquad = 31;

    /// <summary>How many players a squad can lack for a season, compared with its usual size.</summary>
    private const int MissedByNobody = 6;

    private const int LeastSparePlayers = 3;
    private const int MostLoans = 12;
    private const int NotNeededStays = 80;
    private const int YoungsterStays = 50;

    /// <summary>
    /// The size from which a squad lends players: about what is usual among clubs of its wealth. 31 players are many anywhere.
    /// </summary>
    private int SquadThatLends =>
        (MathF.Ceiling(TransferTier.SquadComposition.SquadSize.Calculate) is > 0 and < LargeSquad and var usual ? (int)usual : LargeSquad)
        - MissedByNobody;

    /// <summary>Lists the players whom the club wants to sell; a small squad sells nobody.</summary>
    public void PopulateTransferList()
    {
        transferlist.Clear();
        if (squad.Count >= SquadThatSells)
            transferlist.AddRange(squad.players.Where(id => Game.playerData(id).ShouldTransferList));
    }

    public void RemovePlayerFromClubTransferList(int playerId)
    {
        transferlist.Remove(playerId);
        if (IsUserManaged)
            Market.TransferListManager.RemovePlayerFromTransferList(playerId);
    }

    public void UpdateAfterTransfers() => PopulateTransferList();

    /// <summary>Before a season, a large squad offers some of those it can spare on loan.</summary>
    public void DecidePlayersToAddToLoanList()
    {
        int large = SquadThatLends;
        if (squad.Count < large || !Game.GetInstance().g_LeagueData.ContainsKey(LeagueID))
            return;
        int spare =
            squad.CountPlayersBySquadStatus(ePlayerSquadStatus.Youngster) + squad.CountPlayersBySquadStatus(ePlayerSquadStatus.NotNeeded);
        // Players who are already out on loan are no burden.
        int loans = Math.Min(MostLoans, spare / 2) - squad.LoanedOutPlayerIds.Count;
        if (loans <= 0 || spare < LeastSparePlayers || squad.Count - loans < large)
            return;
        loans -= AddPlayersToLoanList(loans, Shuffled(ePlayerSquadStatus.NotNeeded), NotNeededStays);
        if (loans > 0)
            AddPlayersToLoanList(loans, Shuffled(ePlayerSquadStatus.Youngster), YoungsterStays);
    }

    /// <summary>
    /// Puts players on the loan list and returns how many. The chance, in percent, is that a player who is not needed stays all the same.
    /// </summary>
    public int AddPlayersToLoanList(int numPlayersToLoanList, List<int> list, int randomChance)
    {
        int listed = 0;
        foreach (var player in list.Select(Game.playerData))
        {
            if (listed == numPlayersToLoanList)
                break;
            if (
                !player.IsLoanCandidate
                || player.SquadStatus == ePlayerSquadStatus.NotNeeded && Game.GetInstance().Random.GetRand(100) < randomChance
            )
                continue;
            Market.LoanManager.AddToLoanList(player.Id);
            listed++;
        }
        return listed;
    }

    /// <summary>
    /// Lets at most three players dream of a bigger club: one who defends, one who attacks and the best talent. Outside Europe, only young
    /// players do.
    /// </summary>
    public void RebuildPlayersWantingBigClubTransfer(List<short> continentalClubs)
    {
        var byRating = squad.GetPlayersAsSortableListStatic().Sort(CustomSort.SortByRatingQuickOnlyDesc);
        PlayersWantingBigClubTransfer.Clear();
        if (squad.IsSquadTooSmall || !Game.GetInstance().ChosenCountries.Contains(AssociationID) && !continentalClubs.Contains(ID))
            return;
        var talent = new TopYoungster();
        bool isOverseas = CountryData.GetContinent(AssociationID) != (int)Continent.Europe;
        bool hasDefensive = false,
            hasAttacking = false;
        foreach (var player in byRating.ConvertAll(Game.playerData))
        {
            if (!player.CanTransfer || isOverseas && player.Age > TopYoungster.Oldest)
                continue;
            if ((player.Position & Constants.DefensivePosMask) != 0)
                hasDefensive = hasDefensive || ConsiderAddToPlayersWantingBigClubTransfer(player.Id);
            else
                hasAttacking = hasAttacking || ConsiderAddToPlayersWantingBigClubTransfer(player.Id);
            talent.ConsiderPlayer(player);
        }
        if (talent.Id != TopYoungster.Nobody && !PlayersWantingBigClubTransfer.Contains(talent.Id))
            ConsiderAddToPlayersWantingBigClubTransfer(talent.Id);
    }

    /// <summary>Lets a player dream of a bigger club, with a chance of one half.</summary>
    public bool ConsiderAddToPlayersWantingBigClubTransfer(int playerId)
    {
        if (Game.GetInstance().Random.GetRand() % 2 != 0)
            return false;
        PlayersWantingBigClubTransfer.Add(playerId, false);
        return true;
    }

    private List<int> Shuffled(ePlayerSquadStatus status)
    {
        var players = squad.PlayersOfSquadStatus(status);
        players.Shuffle();
        return players.List;
    }
}
