namespace Zor.World;

/// <summary>The prizes of a season, won and within reach.</summary>
public sealed class PrizeMoneyDetail(Club club, Season season)
{
    public LeagueBox LeagueBox { get; } = new(club);

    public DomesticCupBox DomesticCupBox { get; } = new(club, season);

    public List<Competition> ContinentalCompetitions { get; } = [.. Game.GetInstance().g_competitions.Values];

    /// <summary>The club's own account, by competition.</summary>
    public OrderedDictionary<int, int> ContinentalPrizeMoney { get; } = Game.GetInstance().CurrentManagedClub.ContinentalCupPrizeMoney;
}
