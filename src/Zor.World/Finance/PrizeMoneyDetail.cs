namespace Zor.World;

/// <summary>The prizes of a season, won and within reach.</summary>
public sealed class PrizeMoneyDetail(Club club, Season season)
{
    public LeagueBox LeagueBox { get; } = new(club);

    public DomesticCupBox DomesticCupBox { get; } = new(club, season);

    /// <summary>
    /// The competitions in which the club plays or has earned something. Those of only one match or three count only while the club is
    /// still in.
    /// </summary>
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

    /// <summary>What the club has earned in each competition; the club's own list.</summary>
    public OrderedDictionary<int, int> ContinentalPrizeMoney { get; } = Account;

    /// <summary>
    /// The money on which the club can count in continental competitions: what it has won, or what clubs of its strength should get in the
    /// groups if that is more. A knockout can end with the next tie, so its prizes count only when they are paid.
    /// </summary>
    public double ExpectedFromContinent =>
        FromContinent(competition => competition.GetChanceInGroups(club) * Economy.GetUsualGroupWinnings(competition.ID));

    /// <summary>
    /// The money for which the club hopes when it plans a season: half of what can still be won, or what it has already won if that is more.
    /// </summary>
    public double HopedFromContinent =>
        FromContinent(competition => competition.IsStillIn(club.ID) ? Economy.GetTotalContCompWinnings(competition.ID) / 2 : 0);

    private static OrderedDictionary<int, int> Account => Game.GetInstance().CurrentManagedClub.ContinentalCupPrizeMoney;

    /// <param name="withinReach">What a competition can still bring. Domestic cups count only once they have paid.</param>
    private double FromContinent(Func<Competition, double> withinReach) =>
        ContinentalCompetitions.Sum(competition =>
            Math.Max(
                ContinentalPrizeMoney.GetValueOrDefault(competition.ID),
                competition.Rules is { IsForHolders: false, Domestic: null } ? withinReach(competition) : 0
            )
        );
}
