namespace Zor.World;

/// <summary>Manager points for an achievement.</summary>
public sealed class ManagerPointAward
{
    public string ReasonTextKey { get; set; } = "";

    public int ManagerPoints { get; set; }
}
