namespace Zor.World;

/// <summary>A squad at one moment: how many players it has of each age and rating.</summary>
public sealed class TransferProfileData
{
    public AverageValue averageAge { get; set; } = new();

    public short NumPlayers { get; set; }

    public short NumberPlayersLoanedIn { get; set; }

    public short NumberPlayersLoanedOut { get; set; }

    public TransferProfileItem FirstTeamProfile { get; set; } = new();

    /// <summary>The first team and the rotation players.</summary>
    public TransferProfileItem SquadProfile { get; set; } = new();

    public TransferProfileItem Top25Profile { get; set; } = new();

    public RatingBandingGroup RatingBandingGroup { get; } = new();

    public void AddPlayer(PlayerData playerData)
    {
        averageAge.Add(playerData.Age);
        NumPlayers++;
        if (playerData.SquadStatus is ePlayerSquadStatus.KeyPlayer or ePlayerSquadStatus.FirstTeam)
            FirstTeamProfile.Add(playerData);
        if (playerData.SquadStatus is ePlayerSquadStatus.KeyPlayer or ePlayerSquadStatus.FirstTeam or ePlayerSquadStatus.Rotation)
            SquadProfile.Add(playerData);
        RatingBandingGroup.addPlayer(playerData);
    }

    /// <summary>
    /// Counts one of two top goalkeepers in the band below, since a club does not need to replace both with equally good ones.
    /// </summary>
    public void CheckGoalkeepers()
    {
        var bands = RatingBandingGroup.ratingBandings;
        int best = Array.FindLastIndex(bands, band => band.numKeepers > 0);
        if (best <= 0 || bands[best].numKeepers < 2)
            return;
        bands[best].numKeepers--;
        bands[best - 1].numKeepers++;
    }

    public void Reset()
    {
        averageAge.Reset();
        NumPlayers = NumberPlayersLoanedIn = NumberPlayersLoanedOut = 0;
        SquadProfile.Reset();
        Top25Profile.Reset();
        FirstTeamProfile.Reset();
        RatingBandingGroup.Reset();
    }
}
