namespace Zor.World;

/// <summary>Checks whether players are content with their wages. After the first year not all are checked at once.</summary>
public sealed class ConcernsTriggerContractWage() : ConcernsTrigger(typeof(PlayerConcernContractWage))
{
    protected override int DaysToProcess => RunEveryNDays;
}
