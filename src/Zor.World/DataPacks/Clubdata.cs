namespace Zor.World;

/// <summary>The names of a club, found by its data id.</summary>
public sealed class Clubdata
{
    public short ID { get; set; }

    public string? Name { get; set; }

    public string? ShortName { get; set; }

    public string? ImageURL { get; set; }
}
