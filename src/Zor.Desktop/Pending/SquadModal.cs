namespace Zor.Desktop;

/// <summary>The window with a club's squad.</summary>
[Pending("The squad window: it is asked for and does not open.")]
public static class SquadModal
{
    public static void Show(short clubId, int playerId) => Debug.LogWarning($"The squad window of club {clubId} does not exist yet.");
}
