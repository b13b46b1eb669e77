namespace Zor.World;

/// <summary>Rules about personality colours.</summary>
public static partial class RGYBCodeHelpers
{
    public static RGYBCode GetRandomRGYBCode() => (RGYBCode)((Game.instance?.Random ?? Game.Rand).GetRand() % 4);
}
