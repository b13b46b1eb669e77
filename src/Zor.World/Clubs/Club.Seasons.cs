namespace Zor.World;

/// <remarks>What a season brings a club: money for players, and the right to more or better ones than it usually has.</remarks>
public partial class Club
{
    private const int HighestTierByPromotion = 1;
    private const int MostTimesUsual = 2;
    private const int GreatLeague = 85;
    private const int MenLostAfterTitle = 2;

    /// <summary>What a club with such a squad may spend when a career begins.</summary>
    private int UsualBudget => (int)(squad.Top25Value / (League.IsUserLeague ? 5 : 10));

    /// <summary>Gives the club the money of its first season.</summary>
    public void NewSeason()
    {
        TransferBudget += UsualBudget;
        squadActivityController.NewWindow(TransferTierData.NewSeasonTransferBudget);
        RebuildTransferDecisions();
    }

    /// <summary>
    /// Owners take half of what has piled up, and all that is far more than the club usually has: otherwise few clubs would hold the
    /// market's money. They refill the budget of a club that has spent everything, and keep what it has promised for players.
    /// </summary>
    public void RenewBudget() =>
        TransferBudget = (int)
            Math.Max(
                Math.Min(((long)TransferBudget + UsualBudget) / 2, MostTimesUsual * (long)UsualBudget),
                Market.TransferBidManager.PromisedBy(ID)
            );

    public void WonDomesticCup(int cupId)
    {
        Reward(200);
        if (IsUserManaged)
            Game.GetInstance().NumCupsWonThisSave++;
    }

    /// <summary>After a title in a weaker league, richer clubs come for the players who have won it.</summary>
    public void WonLeague(int leagueId)
    {
        Reward(200);
        if (League.IsTopDivision && LeagueData.GetRatingQuick(leagueId) < GreatLeague)
            Boost(toRelease: MenLostAfterTitle);
    }

    public void QualifiedForPlayoffs(int leagueId) => Boost(toSign: 1);

    public void WonPlayoffs(int leagueId) => Reward(400);

    public void LeagueRunnerUp(int leagueId) => Boost(toSign: 1);

    public void QualifiedForContinentalCup(int cupId) => Reward(100);

    public void QualifiedForContinentalCupPhase2(int cupId) => Boost(toSign: 1);

    public void WonContinentalCup(string competitionName) => Reward(100);

    public void ContinentalCupRunnerUp(string competitionName) => Reward(200);

    public void Promoted(short leagueToId)
    {
        Boost(toSign: 2);
        LeagueID = leagueToId;
        if (BaseTier > HighestTierByPromotion)
            BaseTier--;
        AddToBudget(100);
        if (!IsUserManaged)
            return;
        Game.GetInstance().NumTimesPromotedThisSave++;
        AnalyticsController.LogEvent("promoted", ("leagueName", LeagueData.GetName(leagueToId)), EventParam.SaveID);
    }

    public void Relegated(short leagueToId)
    {
        Boost(toRelease: 2);
        LeagueID = leagueToId;
        if (BaseTier < Market.TransferTierList.list.Count - 1)
            BaseTier++;
        AddToBudget(-100);
        if (!IsUserManaged)
            return;
        Game.GetInstance().NumTimesRelegatedThisSave++;
        AnalyticsController.LogEvent("relegated", ("leagueName", LeagueData.GetName(leagueToId)), EventParam.SaveID);
    }

    private void Reward(int divisor)
    {
        AddToBudget(divisor);
        Boost(toSign: 1);
    }

    /// <summary>
    /// Adds a share of what the best 25 players are worth, or takes it away; money that the club has promised for players stays.
    /// </summary>
    private void AddToBudget(int divisor) =>
        TransferBudget = (int)Math.Max(TransferBudget + squad.Top25Value / divisor, Market.TransferBidManager.PromisedBy(ID));

    private void Boost(int toSign = 0, int toRelease = 0) =>
        Market.Boosts.Add(new ClubTransferTierBoost(ID) { PlayersToSign = toSign, PlayersToRelease = toRelease });
}
