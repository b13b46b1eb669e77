namespace Zor.World;

/// <summary>A formation of the user's own.</summary>
public sealed class CustomFormation
{
    public string Name { get; set; } = "";

    public FormationPosData[] Formation { get; set; } = [];

    public cInstructions Instructions { get; set; } = new();
}
