namespace Zor.World;

/// <summary>What a league and a club add to a wage, worked out once for all their players.</summary>
public sealed class PlayerContractHelper
{
    private const double LeastTeamMultiplier = 0.7;

    public PlayerData? PlayerData { get; set; }

    /// <summary>One-year contracts that the club has handed out so far.</summary>
    public byte TeamOneYearContractCount { get; set; }

    /// <summary>How many players the club lets go at the end of the season.</summary>
    public int TeamLeavers { get; set; }

    public double LeagueRatingMultiplier { get; set; }

    public byte LeagueStartMonth { get; set; }

    /// <summary>Whether the league is played in this career.</summary>
    public bool IsPlayableLeague { get; set; }

    public double TeamRatingMultiplier { get; set; }

    public double CrowdMultiplier { get; set; } = 1;

    public byte TeamAverageRating { get; set; }

    public void SetupLeague(short leagueId, double LeagueRatingMultiplier, byte LeagueStartMonth)
    {
        this.LeagueRatingMultiplier = LeagueRatingMultiplier;
        this.LeagueStartMonth = LeagueStartMonth;
        IsPlayableLeague =
            LeagueData.GetLeague(leagueId) is { } league && Game.GetInstance().ChosenCountries.Contains(league.AssociationID);
    }

    public void SetupClub(Club club, int averageRating)
    {
        TeamRatingMultiplier = Math.Max(LeastTeamMultiplier, Zor.World.PlayerData.GetTeamRatingMultiplier(averageRating));
        TeamAverageRating = (byte)Math.Max(Zor.World.PlayerData.MinRating, averageRating);
        CrowdMultiplier = Zor.World.PlayerData.GetCrowdMultiplier(club);
        TeamOneYearContractCount = 0;
        TeamLeavers = 0;
    }

    public void SetupForClub(short clubID)
    {
        var club = Game.clubData(clubID)!;
        SetupLeague(
            club.LeagueID,
            Zor.World.PlayerData.GetLeagueRatingMultiplier(LeagueData.GetRatingQuick(club.LeagueID)),
            club.League.SeasonOneStart
        );
        SetupClub(club, club.AverageRating);
    }
}
