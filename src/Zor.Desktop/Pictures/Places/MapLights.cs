using System.Globalization;
using System.Runtime.CompilerServices;

namespace Zor.Desktop;

/// <summary>Where the clubs of a career play. The map of the world shows their floodlights.</summary>
public sealed class MapLights
{
    private static readonly ConditionalWeakTable<Game, MapLights> known = [];

    private MapLights(IReadOnlyList<(double Longitude, double Latitude, int Continent)> places) => Places = places;

    public IReadOnlyList<(double Longitude, double Latitude, int Continent)> Places { get; }

    /// <summary>The lights of the open career. It is always the same object, so that recipes with it stay equal.</summary>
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

    /// <summary>Where a club plays; null if the data does not say it.</summary>
    public static (double Longitude, double Latitude)? Of(short club) =>
        Game.GetInstance().g_StadiumData.TryGetValue(Club.GetStadiumDataID(club), out var ground)
        && double.TryParse(ground.Longitude, CultureInfo.InvariantCulture, out double longitude)
        && double.TryParse(ground.Latitude, CultureInfo.InvariantCulture, out double latitude)
            ? (longitude, latitude)
            : null;
}
