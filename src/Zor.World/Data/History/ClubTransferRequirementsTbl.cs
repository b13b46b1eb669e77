using SQLite;

namespace Zor.World;

/// <summary>The places that clubs want to fill, written anew with every save.</summary>
public sealed class ClubTransferRequirementsTbl(SQLiteConnection connection) : DataServiceTbl<ClubTransferRequirementsRec>(connection)
{
    public void Persist()
    {
        RecreateTable();
        foreach (var club in Game.GetInstance().g_LeagueData.Values.SelectMany(league => league.Clubs))
        foreach (var target in club.TransferDecisions.RequiredPositions)
            AddItem(club.ID, target);
    }

    public void RestoreAll()
    {
        foreach (var row in GetItems())
            if (Game.GetInstance().g_ClubData.GetValueOrDefault((short)row.ClubId) is { } club)
                club.AddTransferDecision(row);
            else
                Debug.LogWarning($"There is no club {row.ClubId} that could want a player.");
    }

    private void AddItem(short clubId, TransferTarget target) =>
        dbConnection.Insert(
            new ClubTransferRequirementsRec
            {
                ClubId = clubId,
                PlayerToReplace = target.PlayerToReplace?.Id ?? 0,
                Age = target.Age,
                PositionInFormation = target.PositionInFormation,
                Reason = (int)target.Reason,
                Rating = target.AdjustedRating,
            }
        );
}
