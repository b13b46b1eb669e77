namespace Zor.World;

/// <summary>Rules over all clubs.</summary>
public static partial class ClubList
{
    /// <summary>Gives the clubs their bitter rivals and their characters.</summary>
    public static void PostStaticLoad()
    {
        var game = Game.GetInstance();
        foreach (var (dataId, rivals) in TransferLeagueData.CLUB_RIVALS)
            if (game.g_ClubDataIDLookup.TryGetValue(dataId, out short id))
                foreach (short rivalDataId in rivals)
                    if (game.g_ClubDataIDLookup.TryGetValue(rivalDataId, out short rival))
                        game.g_ClubData[id].BitterRivals.Add(rival);
        foreach (var row in game.StaticTables.clubArchetypeTbl.GetItems())
            if (game.g_ClubDataIDLookup.TryGetValue((short)row.ClubDataId, out short id))
                game.g_ClubData[id].Archetype = (ClubArchetype)row.ArchetypeId;
            else
                Debug.LogError($"The archetype of {row.ClubName} ({row.ClubDataId}) belongs to no club.");
    }
}
