namespace Zor.World;

/// <summary>Everything from which a player's rating curve follows; while it stays the same, so does the curve.</summary>
public readonly record struct RatingInputs(
    int Seed,
    bool IsKeeper,
    byte Type,
    byte SupposedPotential,
    byte GeneratedPotential,
    byte StartRating,
    bool StartInDecline,
    DateTime StartDate,
    DateTime DateOfBirth
)
{
    public PlayerLongevity Longevity => PlayerData.GetLongevity(Type, SupposedPotential);

    public byte StartAge => unchecked((byte)PersonData.YearsBetween(DateOfBirth, StartDate));

    public static RatingInputs Of(PlayerData player)
    {
        var startDate = player.GetStartDate();
        // While the world is being loaded, the career has no date yet.
        if (startDate == DateTime.MinValue)
            startDate = Game.GameStartDate;
        return new RatingInputs(
            player.PlayerSeed,
            player.IsGoalKeeper,
            player.GetDescription(),
            player.SupposedPotential,
            player.GeneratedPotential,
            player.StartRating,
            player.StartInDecline,
            startDate,
            player.DateOfBirth
        );
    }
}
