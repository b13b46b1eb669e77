namespace Zor.World;

/// <summary>How many players of a squad have one status, and how good the weakest of them is.</summary>
public sealed class ClubSquadStatusTypeProfile
{
    public int Count { get; private set; }

    /// <summary>The rating of the weakest player with the status. While nobody has it, it is as high as ratings can be.</summary>
    public int MinRating { get; private set; } = 99;

    public void AddPlayer(int rating)
    {
        Count++;
        MinRating = Math.Min(MinRating, rating);
    }
}
