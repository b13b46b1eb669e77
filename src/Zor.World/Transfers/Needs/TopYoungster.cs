namespace Zor.World;

/// <summary>Finds the greatest talent among the players that are passed to it.</summary>
public sealed class TopYoungster
{
    public const int Nobody = -1;

    public const int Oldest = 23;

    private (int Potential, int Rating) best;

    public int Id { get; private set; } = Nobody;

    public void ConsiderPlayer(PlayerData player)
    {
        var promise = ((int)player.SupposedPotential, (int)player.RatingQuick);
        if (player.Age <= Oldest && (Id == Nobody || promise.CompareTo(best) > 0))
            (Id, best) = (player.Id, promise);
    }

    public void Clear() => Id = Nobody;
}
