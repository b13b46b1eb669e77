/*
 * Compares each cost in the tuning table with the one that follows from the game's own ranking of
 * statuses, for each pair of demanded and offered status.
 */
namespace Zor.World;

/// <summary>In contract talks a status costs patience for each rank that it lies below the one demanded.</summary>
public sealed class SquadStatusRule() : TuningRule<SquadStatusData>("SquadStatusData")
{
    private const int Most = 3;

    protected override void Test(SquadStatusData table)
    {
        foreach (var demanded in Enum.GetValues<ePlayerSquadStatus>())
        {
            Expect(table.Data.Count(entry => entry.ID == $"{demanded}") == 1, $"status {demanded}", $"does not stand there once");
            for (var offered = ePlayerSquadStatus.KeyPlayer; offered <= ePlayerSquadStatus.Youngster; offered++)
            {
                // An offer that ranks as high as the demand or higher costs nothing, and the cost
                // stops at 3: a comparison of 5 gives 3, and one of -2 gives 0.
                int due = Math.Clamp(PlayerSquadStatus.Compare(demanded, offered), 0, Most);
                double cost = table.GetModifier(demanded, offered);
                Expect(cost == due, $"status {demanded}", $"costs {cost} for {offered} and not {due}");
            }
        }
    }
}
