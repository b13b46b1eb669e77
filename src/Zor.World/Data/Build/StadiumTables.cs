using SQLite;

namespace Zor.World;

/// <summary>The clubs' grounds piece by piece, and what a piece of each level holds and costs in days.</summary>
public sealed class StadiumTables : IStaticTable
{
    public int Write(SQLiteConnection database, WorldSource world)
    {
        database.CreateTable<StadiumBuildingRec>();
        var buildings = new StadiumBuildingTbl(database);
        foreach (var club in world.Clubs.OrderBy(c => c.DataId))
            buildings.Add(
                (short)club.DataId,
                new() { stands = [.. club.Stadium.Levels.Select(l => (byte)l)], roof = [.. club.Stadium.Roofs.Select(r => (byte)r)] }
            );

        database.CreateTable<StadiumPieceCapacitiesRec>();
        var capacities = new StadiumPieceCapacitiesTbl(database);
        foreach (var (level, seats) in StadiumDraw.Capacities.Index())
            capacities.Add(
                (short)level,
                new()
                {
                    cornerAmount = seats[0],
                    goalAmount = seats[1],
                    standAmount = seats[2],
                }
            );

        database.CreateTable<StadiumBuildTimesRec>();
        var times = new StadiumBuildTimesTbl(database);
        for (int level = 1; level <= 8; level++)
            times.Add(
                (short)level,
                new()
                {
                    cornerDays = 20 + level * 10,
                    goalDays = 30 + level * 15,
                    standDays = 40 + level * 20,
                }
            );
        return world.Clubs.Count + StadiumDraw.Capacities.Length + 8;
    }
}
