namespace Zor.World;

/// <summary>The domestic cups are the ones the game knows, each with a holder and a history.</summary>
public sealed class CupRule() : Rule(StaticDataParser.DataFileName)
{
    private const int FirstSuperCup = 300,
        SuperCups = 12;

    protected override void Test(Game game)
    {
        var known = FixedIds.Cups.Select(c => c.Cup).ToHashSet();
        foreach (var (country, id) in FixedIds.Cups)
        {
            int order = FixedIds.Cups.First(c => c.Country == country).Cup == id ? 1 : 2;
            Expect(
                game.g_CupData.TryGetValue(id, out var cup)
                    && cup.CountryCode == country
                    && cup.CupOrderIndex == order
                    && cup.SubType == CupTypeID.DomesticCup,
                $"cup {id}",
                $"is not the cup number {order} of {country}"
            );
        }
        Expect(game.g_CupData.Count(c => c.Key >= FirstSuperCup) >= SuperCups, "super cups", $"are fewer than {SuperCups}");
        foreach (var (id, cup) in game.g_CupData)
        {
            string name = $"cup {id} ({cup.Name})";
            int country = CountryData.GetCountryIDFromCode(cup.CountryCode);
            int last = CountryData.GetContinent(country) == 1 && cup.CupOrderIndex != 3 ? 2023 : 2022;
            Expect(known.Contains(id) || id >= FirstSuperCup, name, $"is unknown to the game");
            Expect(
                game.g_ClubData.TryGetValue(cup.LastSeasonsWinner, out var winner) && winner.CountryDataID == country,
                name,
                $"was last won by {cup.LastSeasonsWinner}, no club of {cup.CountryCode}"
            );
            for (int year = 1990; year <= last; year++)
                Expect(cup.Honours.ContainsKey((short)year), name, $"has no winner of {year}");
            Expect(
                cup.CupOrderIndex != 3
                    || cup.Entrants.Distinct().Count() == 2 && cup.Entrants.TrueForAll(c => game.g_ClubData[c].CountryDataID == country),
                name,
                $"has not two different clubs to play for it"
            );
        }
    }
}
