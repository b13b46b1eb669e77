namespace Zor.World;

/// <summary>The name of a domestic cup, or of a competition under the code that packs use for it.</summary>
public sealed class Cupdata
{
    public int ID { get; set; }

    public string? Name { get; set; }

    public string? ImageURL { get; set; }
}
