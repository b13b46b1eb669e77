namespace Zor.World;

/// <summary>The numbers of places that screens show for an association are those by which later seasons choose their clubs.</summary>
public sealed class PlacesRule() : Rule(StaticDataParser.DataFileName)
{
    protected override void Test(Game game)
    {
        foreach (var rules in CompetitionRules.OfClubs)
        {
            if (!rules.Places.Any())
                continue;
            var (id, places) = (rules.ID, rules.Places);
            // The data count some places too many, which are taken off again when they are shown.
            var found = game.g_competitions[(int)id]
                .Associations.ToDictionary(entry => CountryData.GetCode(entry.associd), entry => entry.minteams - rules.PlacesTooMany);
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
