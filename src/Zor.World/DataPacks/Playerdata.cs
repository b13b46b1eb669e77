namespace Zor.World;

/// <summary>The name of a player, found by his data id.</summary>
public sealed class Playerdata
{
    public int ID { get; set; }

    public string? Forename { get; set; }

    public string? Surname { get; set; }

    public string? ImageURL { get; set; }
}
