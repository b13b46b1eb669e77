namespace Zor.World;

/// <summary>The prizes of a season, won and within reach.</summary>
public sealed class PrizeMoneyDetail(Club club, Season season)
{
    public LeagueBox LeagueBox { get; } = new(club);

    public DomesticCupBox DomesticCupBox { get; } = new(club, season);

    /// <summary>Those in which the club plays or has earned something; the two that last for a match or three only while it is in.</summary>
    public List<Competition> ContinentalCompetitions { get; } =
        Game.GetInstance()
            .g_competitions.Values.Where(competition =>
                competition.IsClubMode
                && (
                    Account.ContainsKey(competition.ID)
                    || competition.Status != ContinentalCompStatus.NotInitialised
                        && (competition.Rules.IsForHolders ? competition.Cup.InCup : competition.ClubIDs).Contains(club.ID)
                )
            )
            .ToList();

    /// <summary>The club's own account, by competition.</summary>
    public OrderedDictionary<int, int> ContinentalPrizeMoney { get; } = Account;

    /// <summary>Half of what there is to win where the club plays a whole season long; what it has won where it is out, or has won more.</summary>
    public double ExpectedFromContinent =>
        ContinentalCompetitions.Sum(competition =>
            Math.Max(
                ContinentalPrizeMoney.GetValueOrDefault(competition.ID),
                !competition.Rules.IsForHolders && competition.IsStillIn(club.ID) ? Economy.GetTotalContCompWinnings(competition.ID) / 2 : 0
            )
        );

    private static OrderedDictionary<int, int> Account => Game.GetInstance().CurrentManagedClub.ContinentalCupPrizeMoney;
}
