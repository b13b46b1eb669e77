namespace Zor.World;

/// <summary>Finds the rules of a match by the type of its competition.</summary>
public static class FixtureHelperFactory
{
    public static FixtureHelper GetFixtureHelper(Fixture fixture) =>
        (CompetitionType)fixture.competitiontype switch
        {
            CompetitionType.International => new InternationalFixtureHelper(fixture),
            CompetitionType.Cup => new CupFixtureHelper(fixture),
            CompetitionType.Continental => new ContinentalFixtureHelper(fixture),
            CompetitionType.PromotionPlayoff or CompetitionType.RelegationPlayoff => new PlayOffFixtureHelper(fixture),
            CompetitionType.PreSeasonComp => new PreseasonFixtureHelper(fixture),
            _ => new LeagueFixtureHelper(fixture),
        };
}
