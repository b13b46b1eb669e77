namespace Zor.Desktop;

/// <summary>What stands beside the pitch of the tactics page.</summary>
public enum TacticsSide
{
    Instructions,
    Roles,
    Saved,
    Boosts,
}
