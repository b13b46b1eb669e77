using SQLite;

namespace Zor.World;

/// <summary>From which leagues a league's clubs buy: its own first, or it would buy nobody, then its neighbours and leagues of like strength.</summary>
public sealed class LeagueTransferTable : IStaticTable
{
    private const int Abroad = 13;

    public int Write(SQLiteConnection database, WorldSource world) =>
        StaticDataWriter.Numbered(
            database,
            world.PlayedLeagues.SelectMany(league =>
            {
                var others = world.PlayedLeagues.Where(l => l != league).ToList();
                var home = others.Where(l => l.Country == league.Country && Math.Abs(l.Division - league.Division) == 1);
                int continent = world.CountryByCode[league.Country].Continent;
                var abroad = others
                    .Where(l => l.Country != league.Country)
                    .OrderBy(l => Math.Abs(l.Rating - league.Rating) + (world.CountryByCode[l.Country].Continent == continent ? 0 : 1.5))
                    .Take(Abroad);
                return new[] { league }
                    .Concat(home)
                    .Concat(abroad)
                    .Select(
                        (from, place) =>
                            new LeagueToLeagueTransfer
                            {
                                LeagueToId = (short)league.Id,
                                LeagueFromId = (short)from.Id,
                                PLayersBoughtPerSeason = Math.Max(2, 30 - place * 3),
                            }
                    );
            })
        );
}
