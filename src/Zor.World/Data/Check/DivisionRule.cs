namespace Zor.World;

/// <summary>The leagues of an association form a ladder on which no club is lost or doubled.</summary>
public sealed class DivisionRule() : Rule(StaticDataParser.DataFileName)
{
    private const int MostPromoted = 4;

    /// <summary>
    /// How far apart the ids of a league's clubs must lie. Two matches of a round with equal sums of ids are played alike.
    /// </summary>
    private const int SmallestSpread = 1000;

    protected override void Test(Game game)
    {
        var leagues = game.g_LeagueData.Values.ToList();
        for (int i = 0; i < leagues.Count; i++)
        {
            var league = leagues[i];
            bool follows = i > 0 && leagues[i - 1].AssociationID == league.AssociationID && leagues[i - 1].Division == league.Division - 1;
            Expect(league.Division == 1 || follows, Of(league), $"does not stand behind the division above it");
            Expect(
                league.NumPromoted <= MostPromoted && league.NumRelegated <= MostPromoted,
                Of(league),
                $"moves {league.NumPromoted} clubs up and {league.NumRelegated} down, more than {MostPromoted}"
            );
            Expect(
                league.NumPlayoffPromoted is 0 or 4 && league.NumPlayoffRelegated is 0 or 2,
                Of(league),
                $"has play-offs of {league.NumPlayoffPromoted} and {league.NumPlayoffRelegated} clubs, which nobody can play"
            );
            Expect(
                league.ClubIDs.Max() - league.ClubIDs.Min() >= SmallestSpread,
                Of(league),
                $"has club ids that lie close together, and matches of one round would be alike"
            );
        }
    }
}
