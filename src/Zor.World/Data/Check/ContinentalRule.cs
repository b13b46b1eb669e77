namespace Zor.World;

/// <summary>The continental competitions start their first season with the right number of clubs, none of them twice.</summary>
public sealed class ContinentalRule() : Rule(StaticDataParser.DataFileName)
{
    /// <summary>Competition, clubs that are in at once, clubs that must qualify, final grounds.</summary>
    // csharpier-ignore
    private static readonly (int Id, int Direct, int Qualifying, int Grounds)[] Expected =
        [(0, 26, 24, 5), (1, 20, 24, 5), (2, 32, 0, 5), (3, 16, 0, 5), (4, 24, 0, 5), (5, 2, 0, 0), (6, 16, 0, 5), (7, 4, 0, 0), (9, 20, 24, 5)];

    private static readonly (int Id, int Holder)[] Holders = [(0, 198), (1, 186), (2, 628), (4, 462)];

    protected override void Test(Game game)
    {
        foreach (var (id, direct, qualifying, grounds) in Expected)
        {
            if (!game.g_competitions.TryGetValue(id, out var competition))
            {
                Expect(false, $"competition {id}", $"is missing");
                continue;
            }
            string name = $"competition {id} ({competition.Name})";
            Expect(
                competition.ClubIDs.Count == direct && competition.Qualifiers.InCup.Count == qualifying,
                name,
                $"starts with {competition.ClubIDs.Count} and {competition.Qualifiers.InCup.Count} clubs and not {direct} and {qualifying}"
            );
            Expect(
                competition.StadiumIDs.Count == grounds && competition.StadiumIDs.TrueForAll(game.g_StadiumData.ContainsKey),
                name,
                $"has {competition.StadiumIDs.Count} grounds for its final and not {grounds}"
            );
            int last = competition.Continents[0] == 1 && id is not (5 or 7) ? 2023 : 2022;
            for (int year = 1990; year <= last; year++)
                Expect(competition.Honours.ContainsKey((short)year), name, $"has no winner of {year}");
            foreach (short club in competition.ClubIDs.Concat(competition.Qualifiers.InCup))
                Expect(
                    game.g_ClubData.TryGetValue(club, out var entrant)
                        && competition.Continents.Contains(CountryData.GetContinent(entrant.CountryDataID)),
                    name,
                    $"has the entrant {club}, who is not from its continents"
                );
        }
        foreach (var (id, holder) in Holders)
            Expect(
                game.g_competitions[id].Honours.MaxBy(h => h.Key).Value == holder,
                $"competition {id}",
                $"is not held by club {holder}, whom later seasons expect"
            );
        var europeans = new[] { 0, 1, 9 }.Select(id => game.g_competitions[id]).SelectMany(c => c.ClubIDs.Concat(c.Qualifiers.InCup));
        foreach (var twice in europeans.CountBy(club => club).Where(c => c.Value > 1))
            Expect(false, Of(game.g_ClubData[twice.Key]), $"enters {twice.Value} times in Europe");
        var members = game.g_competitions.Values.SelectMany(c => c.Associations).Select(a => a.associd).ToHashSet();
        foreach (int association in game.g_LeagueData.Values.Select(l => (int)l.AssociationID).Distinct())
            Expect(members.Contains(association), $"association {association}", $"has leagues and no place in any continental competition");
    }
}
