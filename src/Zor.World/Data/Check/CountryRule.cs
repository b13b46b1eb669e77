namespace Zor.World;

/// <summary>Countries have ids without a gap, and those that leagues and rules refer to have theirs.</summary>
public sealed class CountryRule() : Rule(StaticDataParser.DataFileName)
{
    private const int Fewest = 242;

    protected override void Test(Game game)
    {
        var countries = game.g_CountryData;
        Expect(countries.Count >= Fewest, "countries", $"number {countries.Count} and not {Fewest} or more");
        for (int id = 1; id <= countries.Count; id++)
            Expect(countries.ContainsKey(id), $"country {id}", $"is missing: ids have no gap");
        foreach (var (code, id) in FixedIds.Associations)
            Expect(countries.TryGetValue(id, out var country) && country.Code == code, $"country {id}", $"is not {code}");
        foreach (var (id, country) in countries.Where(c => c.Key > 3))
            Expect(
                country.ContinentId is >= 1 and <= 6
                    && country.Economy is >= 1 and <= 5
                    && country.Code.Length == 3
                    && country.HomeColour1.Length == 6,
                $"country {id} ({country.Name})",
                $"has continent {country.ContinentId}, economy {country.Economy}, code {country.Code}, colour {country.HomeColour1}"
            );
        foreach (int id in game.g_PlayerData.Values.Select(p => (int)p.CountryDataID).Distinct())
            Expect(
                Nationalities.KeyOf(countries[id].Nationality) != null,
                $"country {id} ({countries[id].Name})",
                $"has players and the nationality '{countries[id].Nationality}', which has no translation"
            );
    }
}
