namespace Zor.Desktop;

/// <summary>What the panel beside the pitch of the tactics page shows.</summary>
public enum TacticsSide
{
    Instructions,
    Roles,
    Saved,
    Boosts,
}
