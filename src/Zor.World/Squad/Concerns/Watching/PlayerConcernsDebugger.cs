namespace Zor.World;

/// <summary>Records every change of a concern at the user's club with its figures, while a developer has switched it on.</summary>
public static class PlayerConcernsDebugger
{
    private const int MostLines = 500;

    private static readonly Queue<PlayerConcernChangeDebug> changes = new();

    public static bool IsOn { get; set; }

    /// <summary>The recorded changes, the latest first.</summary>
    public static IReadOnlyList<PlayerConcernChangeDebug> Changes => [.. changes.Reverse()];

    /// <summary>All present concerns of a player, happy ones included.</summary>
    public static IReadOnlyList<PlayerConcernChangeDebug> LookAt(PlayerData player) =>
        Quietly(() =>
            PlayerConcernsManager
                .GetAllConcerns(player)
                .OfType<PlayerConcern>()
                .Select(concern => new PlayerConcernChangeDebug(player, concern, 0))
                // Some concerns exist twice: in a general version and in a more exact one for the user's players.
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
