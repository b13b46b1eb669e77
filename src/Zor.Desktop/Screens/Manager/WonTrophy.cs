namespace Zor.Desktop;

/// <summary>One win of a trophy. A trophy that was won three times is shown three times.</summary>
public sealed record WonTrophy(Trophy Trophy, ClubLook Winner, string Season)
{
    /// <param name="winner">Finds the club that had an id in a season; without it, the club that has the id now.</param>
    public static IReadOnlyList<WonTrophy> Of(
        OrderedDictionary<short, TrophyList> cabinets,
        Func<short, string, ClubLook>? winner = null
    ) =>
        [
            .. cabinets.SelectMany(cabinet =>
                cabinet.Value.Trophies.SelectMany(trophy =>
                    trophy.SeasonsWon.Select(season => new WonTrophy(
                        trophy,
                        winner?.Invoke(cabinet.Key, season) ?? Looks.Club(cabinet.Key),
                        season
                    ))
                )
            ),
        ];
}
