namespace Zor.Desktop;

/// <summary>Matches of the open career as widgets show them.</summary>
public static class FixtureViews
{
    /// <param name="own">The club in whose list the match stands; 0 for nobody's.</param>
    public static FixtureView Of(Fixture fixture, int own = 0) => new()
    {
        Home = fixture.HomeTeamInitialised ? Looks.Club(fixture.HomeTeamID) : null,
        Away = fixture.AwayTeamInitialised ? Looks.Club(fixture.AwayTeamID) : null,
        Date = fixture.Time,
        Competition = fixture.CompetitionName,
        Score = fixture.IsPlayed ? new MatchScore(fixture.homeScore, fixture.awayScore) : null,
        // The first leg is kept from the side of the club that was at home in it, and now plays away.
        Aggregate = fixture.IsPlayed && fixture.leg1Score[0] >= 0 ? new MatchScore(fixture.homeScore + fixture.leg1Score[1], fixture.awayScore + fixture.leg1Score[0]) : null,
        ShootOut = fixture.homePenalty >= 0 && fixture.awayPenalty >= 0 ? new MatchScore(fixture.homePenalty, fixture.awayPenalty) : null,
        Own = own,
    };
}
