namespace Zor.World;

/// <summary>What the account gives and offers by chance has no part in the chance of a career.</summary>
public static class AccountChance
{
    public static Rand Now()
    {
        var chance = new Rand((int)(CustomerDataController.ServerTime.ToTimestamp() / 1000 % int.MaxValue) + 1);
        chance.Next();
        return chance;
    }
}
