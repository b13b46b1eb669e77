namespace Zor.World;

/// <summary>The name of a ground, found by its data id.</summary>
public sealed class Stadiumdata
{
    public int ID { get; set; }

    public string? Name { get; set; }
}
