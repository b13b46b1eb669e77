namespace Zor.Desktop;

/// <summary>Matches of the open career as widgets show them.</summary>
public static class FixtureViews
{
    /// <param name="own">The club in whose list the match stands, or below 0 the country; 0 for nobody's.</param>
    public static FixtureView Of(Fixture fixture, int own = 0)
    {
        int team = fixture.IsClubMode ? own : -own;
        return new()
        {
            Home = Looks.Team(fixture.HomeTeamID, (GameMode)fixture.MatchType),
            Away = Looks.Team(fixture.AwayTeamID, (GameMode)fixture.MatchType),
            Date = fixture.Time,
            Competition = CompetitionOf(fixture),
            Score = fixture.IsPlayed ? new MatchScore(fixture.homeScore, fixture.awayScore) : null,
            Note = MatchTexts.Tie(fixture),
            Own = own,
            Result =
                !fixture.IsPlayed || !fixture.IsForSpecificTeam(team)
                    ? null
                    : fixture.GetFixtureResultForTeam(team) switch
                    {
                        Fixture.FixtureResult.Win => 'W',
                        Fixture.FixtureResult.Lose => 'L',
                        _ => 'D',
                    },
        };
    }

    /// <summary>The user's own team in a match of this kind, as lists know it.</summary>
    public static int OwnOf(Fixture fixture) => fixture.IsClubMode ? fixture.UserTeamID : -fixture.UserTeamID;

    /// <summary>In the play-offs between conferences it is the round that counts.</summary>
    private static string CompetitionOf(Fixture fixture) =>
        fixture is { competitiontype: (int)CompetitionType.PromotionPlayoff, CompetitionID: ChosenLeague.ConferenceLeague }
            ? MLSPlayoffs.Instance.GetRoundNameOfFixture(fixture)
            : fixture.CompetitionName;
}
