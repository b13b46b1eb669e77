using SQLite;

namespace Zor.World;

/// <summary>The formations, their places, and the squad that each of them wants.</summary>
public sealed class FormationTables : IStaticTable
{
    private const int Keepers = 3,
        PerPlace = 2;

    public int Write(SQLiteConnection database, WorldSource world)
    {
        var places = world.Formations.SelectMany(
            (f, id) =>
                f.Places.Select(p => new FormationPositionDataRec
                {
                    FormationId = id,
                    XCoord = p[0],
                    YCoord = p[1],
                })
        );
        return StaticDataWriter.WithIds(database, world.Formations.Select((f, id) => new FormationDataRec { Id = id, Name = f.Name }))
            + StaticDataWriter.Numbered(database, places)
            + StaticDataWriter.Numbered(database, world.Formations.Select(SquadFor));
    }

    private static FormationSquadPositionDataRec SquadFor(SourceFormation formation, int id)
    {
        var places = formation.Places.ConvertAll(p => SourceFormation.PositionOf(p[0], p[1]));
        int Wanted(PlayerPosition position) => places.Count(p => p == position) * PerPlace;
        return new()
        {
            FormationId = id,
            NumGK = Keepers,
            NumDL = Wanted(PlayerPosition.DL),
            NumDC = Wanted(PlayerPosition.DC),
            NumDR = Wanted(PlayerPosition.DR),
            NumDML = Wanted(PlayerPosition.DML),
            NumDMC = Wanted(PlayerPosition.DMC),
            NumDMR = Wanted(PlayerPosition.DMR),
            NumML = Wanted(PlayerPosition.ML),
            NumMC = Wanted(PlayerPosition.MC),
            NumMR = Wanted(PlayerPosition.MR),
            NumAML = Wanted(PlayerPosition.AML),
            NumAMC = Wanted(PlayerPosition.AMC),
            NumAMR = Wanted(PlayerPosition.AMR),
            NumFL = Wanted(PlayerPosition.FL),
            NumFC = Wanted(PlayerPosition.FC),
            NumFR = Wanted(PlayerPosition.FR),
        };
    }
}
