namespace Zor.World;

/// <summary>Whether the board has had enough of the user.</summary>
[Pending("Sackings: the board keeps the user whatever happens.")]
public static class ClubSacking
{
    public static bool ProcessManagerSacking() => false;
}
