namespace Zor.Desktop;

/// <summary>One win of a trophy. A trophy that was won three times is shown three times.</summary>
/// <param name="Club">The winner; a country by its id below 0.</param>
public sealed record WonTrophy(Trophy Trophy, int Club, string Season)
{
    public static IReadOnlyList<WonTrophy> Of(OrderedDictionary<short, TrophyList> cabinets, bool areCountries = false) =>
        [
            .. cabinets.SelectMany(cabinet =>
                cabinet.Value.Trophies.SelectMany(trophy =>
                    trophy.SeasonsWon.Select(season => new WonTrophy(trophy, areCountries ? -cabinet.Key : cabinet.Key, season))
                )
            ),
        ];
}
