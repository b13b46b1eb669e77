namespace Zor.World;

/// <summary>The numbers of places that screens show for an association are those by which later seasons choose their clubs.</summary>
public sealed class PlacesRule() : Rule(StaticDataParser.DataFileName)
{
    private static readonly Dictionary<CompetitionID, IEnumerable<KeyValuePair<string, int>>> Places = new()
    {
        [CompetitionID.UefaChampionsLeague] = Constants
            .ChampionsLeagueQualifiers.Values.Concat(Constants.ChampionsLeagueGroupQualifiers.Values)
            .SelectMany(codes => codes)
            .CountBy(code => code),
        [CompetitionID.UefaEuropaLeague] = Constants
            .EuropaLeagueQualifiers.Values.Concat(Constants.EuropaLeagueGroupStageQualifiers.Values)
            .SelectMany(codes => codes)
            .CountBy(code => code),
        [CompetitionID.UefaConferenceLeague] = Constants
            .EuropaConferenceLeagueQualifiers.Values.Concat(Constants.EuropaConferenceLeagueGroupStageQualifiers.Values)
            .SelectMany(codes => codes)
            .CountBy(code => code),
        [CompetitionID.CopaLibertadores] = Constants.CONST_COPA_LIB_GROUPS,
        [CompetitionID.CopaSudamerica] = Constants.CONST_COPA_SUB_GROUPS,
        [CompetitionID.AfcChampionsLeague] = Constants.CONST_ASIAN_CHAMP_GROUPS,
        [CompetitionID.NorthCentralAmerican] = Constants.CONST_NORTH_AMERICAN_CHAMP_GROUPS,
    };

    protected override void Test(Game game)
    {
        foreach (var (id, places) in Places)
        {
            // Screens take one off the second competition's numbers.
            int more = id == CompetitionID.UefaEuropaLeague ? 1 : 0;
            var found = game.g_competitions[(int)id]
                .Associations.ToDictionary(entry => CountryData.GetCode(entry.associd), entry => entry.minteams - more);
            foreach (var (code, count) in places)
                Expect(
                    found.GetValueOrDefault(code) == count,
                    $"competition {(int)id}",
                    $"has {found.GetValueOrDefault(code)} places for {code} and not {count}"
                );
            Expect(
                found.Values.Sum() == places.Sum(place => place.Value),
                $"competition {(int)id}",
                $"has places for associations that send nobody"
            );
        }
    }
}
