namespace Zor.Desktop;

/// <summary>One win of a trophy. A trophy that was won three times is shown three times.</summary>
public sealed record WonTrophy(Trophy Trophy, short Club, string Season)
{
    public static IReadOnlyList<WonTrophy> Of(OrderedDictionary<short, TrophyList> cabinets) =>
        [
            .. cabinets.SelectMany(cabinet =>
                cabinet.Value.Trophies.SelectMany(trophy => trophy.SeasonsWon.Select(season => new WonTrophy(trophy, cabinet.Key, season)))
            ),
        ];
}
