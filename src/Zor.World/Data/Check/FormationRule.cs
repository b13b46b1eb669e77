namespace Zor.World;

/// <summary>Each of the formations places eleven players on the pitch grid, the keeper first.</summary>
public sealed class FormationRule() : Rule(SQLiteDataService.StaticDatabaseFilename)
{
    private const int Formations = 29,
        Places = 11;

    protected override void Test(Game game)
    {
        var tables = game.StaticTables;
        var ids = tables.formationDataTbl.GetItems().Select(row => row.Id).ToList();
        Expect(ids.SequenceEqual(Enumerable.Range(0, Formations)), "FormationDataRec", $"has not the ids 0 to {Formations - 1} in order");
        var places = tables.formationPositionDataTbl.GetItems().GroupBy(row => row.FormationId).ToDictionary(g => g.Key, g => g.ToList());
        var wanted = tables.formationSquadPositionDataTbl.GetItems().Select(row => row.FormationId).ToHashSet();
        foreach (int id in ids)
        {
            string name = $"formation {id}";
            var cells = places.GetValueOrDefault(id) ?? [];
            Expect(cells.Count == Places, name, $"has {cells.Count} places and not {Places}");
            Expect(
                cells.Count > 0
                    && cells[0].YCoord == 0
                    && cells.Skip(1).All(c => c.YCoord is >= 1 and <= 8)
                    && cells.TrueForAll(c => c.XCoord is >= 0 and <= 6),
                name,
                $"has a place off the grid, or no keeper at its head"
            );
            Expect(cells.Select(c => (c.XCoord, c.YCoord)).Distinct().Count() == cells.Count, name, $"puts two players on one spot");
            int back = cells.Count(c => c.YCoord is 1 or 2);
            Expect(
                back == (FormationData.formation_num_defenders.TryGetValue((byte)id, out int defenders) ? defenders : 4),
                name,
                $"has {back} defenders at the back"
            );
            Expect(wanted.Contains(id), name, $"asks for no squad");
        }
    }
}
