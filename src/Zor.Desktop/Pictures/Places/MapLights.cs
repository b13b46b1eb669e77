using System.Globalization;
using System.Runtime.CompilerServices;

namespace Zor.Desktop;

/// <summary>The floodlights of the football world: where every club of a career plays.</summary>
public sealed class MapLights
{
    private static readonly ConditionalWeakTable<Game, MapLights> known = [];

    private MapLights(IReadOnlyList<(double Longitude, double Latitude, int Continent)> places) => Places = places;

    public IReadOnlyList<(double Longitude, double Latitude, int Continent)> Places { get; }

    /// <summary>Those of the open career, always the same object.</summary>
    public static MapLights Now() =>
        known.GetValue(
            Game.GetInstance(),
            static career =>
                new([
                    .. career
                        .g_ClubData.Values.Select(club => (club, At: Of(club.ID)))
                        .Where(entry => entry.At != null)
                        .Select(entry =>
                            (entry.At!.Value.Longitude, entry.At.Value.Latitude, CountryData.GetContinent(entry.club.AssociationID))
                        ),
                ])
        );

    /// <summary>Where a club plays; null where nobody has written it down.</summary>
    public static (double Longitude, double Latitude)? Of(short club) =>
        Game.GetInstance().g_StadiumData.TryGetValue(Club.GetStadiumDataID(club), out var ground)
        && double.TryParse(ground.Longitude, CultureInfo.InvariantCulture, out double longitude)
        && double.TryParse(ground.Latitude, CultureInfo.InvariantCulture, out double latitude)
            ? (longitude, latitude)
            : null;
}
