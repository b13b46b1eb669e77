namespace Zor.World;

/// <summary>Players think about their wages, from the first year on not all at once.</summary>
public sealed class ConcernsTriggerContractWage() : ConcernsTrigger(typeof(PlayerConcernContractWage))
{
    protected override int DaysToProcess => RunEveryNDays;
}
