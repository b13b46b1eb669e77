namespace Zor.World;

/// <summary>The name of a trophy of national teams.</summary>
public sealed class InternationalCupData
{
    public int ID { get; set; }

    public string? Name { get; set; }
}
