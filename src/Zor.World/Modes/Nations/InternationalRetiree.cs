namespace Zor.World;

/// <summary>A player who no longer plays for his country.</summary>
public sealed class InternationalRetiree
{
    public int ID { get; set; }
}
