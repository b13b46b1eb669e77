using SQLite;

namespace Zor.World;

/// <summary>The countries, and their clubs with the largest grounds, that invite others to a tournament before the season.</summary>
public sealed class HostTable : IStaticTable
{
    private const int Hosts = 30,
        GreatHosts = 8,
        Grounds = 5;

    public int Write(SQLiteConnection database, WorldSource world)
    {
        var leagues = world.PlayedLeagues.Where(l => l.Division == 1).OrderByDescending(l => l.Rating).ToList();
        var great = leagues.Take(GreatHosts).ToHashSet();
        // Countries outside Europe come first: few of them have leagues, and every continent needs a host.
        var hosts = leagues.OrderBy(l => world.CountryByCode[l.Country].Continent == 1 ? 1 : 0).Take(Hosts);
        return StaticDataWriter.Numbered(
            database,
            hosts.Select(league =>
            {
                var country = world.CountryByCode[league.Country];
                var clubs = world.Clubs.Where(c => c.Country == country).OrderByDescending(c => c.Stadium.Seats).Take(Grounds).ToList();
                return new PreSeasonTournamentTierRec
                {
                    CountryID = country.Id,
                    CountryName = country.Name,
                    ContinentID = country.Continent,
                    StadiumID1 = clubs[0].DataId,
                    StadiumID2 = clubs[1].DataId,
                    StadiumID3 = clubs[2].DataId,
                    StadiumID4 = clubs[3].DataId,
                    StadiumID5 = clubs[4].DataId,
                    IsAlsoTierOne = great.Contains(league) ? 1 : 0,
                };
            })
        );
    }
}
