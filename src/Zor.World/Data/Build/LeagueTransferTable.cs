using SQLite;

namespace Zor.World;

/// <summary>From which leagues a league's clubs buy: its own first, or it would buy nobody, then its neighbours and leagues of like strength.</summary>
public sealed class LeagueTransferTable : IStaticTable
{
    private const int Abroad = 13;

    /// <summary>
    /// How far away another continent is for European leagues and for others, in points of rating. European clubs look all over the world,
    /// others near home first.
    /// </summary>
    private const double FromEurope = 1.5,
        ToEurope = 6;

    public int Write(SQLiteConnection database, WorldSource world) =>
        StaticDataWriter.Numbered(
            database,
            world.PlayedLeagues.SelectMany(league =>
            {
                var others = world.PlayedLeagues.Where(l => l != league).ToList();
                var home = others.Where(l => l.Country == league.Country && Math.Abs(l.Division - league.Division) == 1);
                int continent = world.CountryByCode[league.Country].Continent;
                var near = Continents.chosenContinents(continent);
                double overseas = continent == (int)Continent.Europe ? FromEurope : ToEurope;
                var abroad = others
                    .Where(l => l.Country != league.Country)
                    .OrderBy(l =>
                        Math.Abs(l.Rating - league.Rating) + (near.Contains(world.CountryByCode[l.Country].Continent) ? 0 : overseas)
                    )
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
