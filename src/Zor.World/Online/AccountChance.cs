namespace Zor.World;

/// <summary>Random numbers for what the account gives and offers. The career's own random numbers stay untouched.</summary>
public static class AccountChance
{
    public static Rand Now()
    {
        var chance = new Rand((int)(CustomerDataController.ServerTime.ToTimestamp() / 1000 % int.MaxValue) + 1);
        chance.Next();
        return chance;
    }
}
