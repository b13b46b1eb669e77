using SQLite;

namespace Zor.World;

/// <summary>The injuries of the world, written anew with every save.</summary>
public sealed class PlayerInjuryTbl(SQLiteConnection connection) : DataServiceTbl<PlayerInjuryRec>(connection)
{
    public void Add(int playerId, InjuredPlayer injury) =>
        dbConnection.Insert(
            new PlayerInjuryRec
            {
                PlayerId = playerId,
                Type = injury.Type,
                Start = injury.Start,
                End = injury.End,
            }
        );

    /// <summary>
    /// Gives the injuries back to the career, which ignores those whose end has passed. Some may be yet to come, if the user has put an
    /// older game file back.
    /// </summary>
    public void RestoreAll()
    {
        foreach (var row in GetItems().Where(row => row.Start <= Game.GetInstance().CurrentDate))
            Game.GetInstance().g_injuredPlayers.AddPlayerInjury(row.PlayerId, row.Start, row.End, row.Type);
    }
}
