namespace Zor.World;

/// <summary>Listens to the players for developers: while it is on, every change of a concern at the user's club leaves a line with its figures.</summary>
public static class PlayerConcernsDebugger
{
    private const int MostLines = 500;

    private static readonly Queue<PlayerConcernChangeDebug> changes = new();

    public static bool IsOn { get; set; }

    /// <summary>The latest first.</summary>
    public static IReadOnlyList<PlayerConcernChangeDebug> Changes => [.. changes.Reverse()];

    /// <summary>All that moves a player now, worries and contentment alike.</summary>
    public static IReadOnlyList<PlayerConcernChangeDebug> LookAt(PlayerData player) =>
        Quietly(() =>
            PlayerConcernsManager
                .GetAllConcerns(player)
                .OfType<PlayerConcern>()
                .Select(concern => new PlayerConcernChangeDebug(player, concern, 0))
                // What can worry and please stands among both.
                .DistinctBy(line => line.Type)
                .ToList()
        );

    internal static void Log(PlayerData player, PlayerConcern concern, int change)
    {
        if (!IsOn)
            return;
        changes.Enqueue(Quietly(() => new PlayerConcernChangeDebug(player, concern, change)));
        if (changes.Count > MostLines)
            changes.Dequeue();
    }

    private static T Quietly<T>(Func<T> look)
    {
        T? seen = default;
        Game.GetInstance().Undisturbed(() => seen = look());
        return seen!;
    }
}
