namespace Zor.World;

/// <summary>The reward for reaching a level.</summary>
public sealed class UserManagerLevelReward
{
    public int ManagerPoints { get; set; }

    public int Cash { get; set; }

    public int Credits { get; set; }

    public int Boosts { get; set; }

    public int AttributePoints { get; set; }
}
