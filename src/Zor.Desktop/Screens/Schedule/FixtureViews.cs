namespace Zor.Desktop;

/// <summary>Converts matches of the open career into the form that lists and cards show.</summary>
public static class FixtureViews
{
    /// <param name="own">
    /// The club or, with a negative id, the national team in whose list the match appears; 0 for lists of no single team.
    /// </param>
    public static FixtureView Of(Fixture fixture, int own = 0)
    {
        int team = fixture.IsClubMode ? own : -own;
        return new()
        {
            Home = Looks.Team(fixture.HomeTeamID, (GameMode)fixture.MatchType),
            Away = Looks.Team(fixture.AwayTeamID, (GameMode)fixture.MatchType),
            Date = fixture.Time,
            NeutralGround = fixture.IsOnNeutralGround ? StadiumData.GetName(fixture.stadiumid) : null,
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

    /// <summary>The id of the user's team in a match, which is negative for his national team.</summary>
    public static int OwnOf(Fixture fixture) => fixture.IsClubMode ? fixture.UserTeamID : -fixture.UserTeamID;

    /// <summary>The name of the competition. For the title play-offs of conferences it is the name of the round.</summary>
    private static string CompetitionOf(Fixture fixture) =>
        fixture is { competitiontype: (int)CompetitionType.PromotionPlayoff, CompetitionID: ChosenLeague.ConferenceLeague }
            ? MLSPlayoffs.Instance.GetRoundNameOfFixture(fixture)
            : fixture.CompetitionName;
}
