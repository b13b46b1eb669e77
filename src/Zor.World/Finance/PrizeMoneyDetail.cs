namespace Zor.World;

/// <summary>The prizes of a season, won and within reach.</summary>
public sealed class PrizeMoneyDetail(Club club, Season season)
{
    public LeagueBox LeagueBox { get; } = new(club);

    public DomesticCupBox DomesticCupBox { get; } = new(club, season);

    /// <summary>Those in which the club plays a whole season long.</summary>
    public List<Competition> ContinentalCompetitions { get; } =
        Game.GetInstance()
            .g_competitions.Values.Where(competition =>
                competition.IsClubMode
                && competition.Status != ContinentalCompStatus.NotInitialised
                && competition.ClubIDs.Contains(club.ID)
            )
            .Where(competition => (CompetitionID)competition.ID is not (CompetitionID.UefaSuperCup or CompetitionID.ClubWorldCup))
            .ToList();

    /// <summary>The club's own account, by competition.</summary>
    public OrderedDictionary<int, int> ContinentalPrizeMoney { get; } = Game.GetInstance().CurrentManagedClub.ContinentalCupPrizeMoney;

    /// <summary>Half of what there is to win abroad.</summary>
    public double HopedFromContinent => ContinentalCompetitions.Sum(competition => Economy.GetTotalContCompWinnings(competition.ID)) / 2;
}
