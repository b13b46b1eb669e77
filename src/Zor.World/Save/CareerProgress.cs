namespace Zor.World;

/// <summary>
/// The state of the random numbers and of the calendar. With it a loaded career goes on exactly as if it had never been closed.
/// </summary>
internal sealed class CareerProgress
{
    /// <summary>The state of the career's own random numbers.</summary>
    public int Chance { get; set; }

    public int ChanceZeroStates { get; set; }

    /// <summary>The state of the random numbers outside the career, so that each load gives the same result.</summary>
    public int OtherChance { get; set; }

    public DateTime LastHourWorked { get; set; }

    public List<SeasonRollOver> UnfinishedRollOvers { get; set; } = [];

    public static CareerProgress Of(Game game) =>
        new()
        {
            Chance = game.Random.GetSeed(),
            ChanceZeroStates = game.Random.ZeroStates,
            OtherChance = Game.Rand.GetSeed(),
            LastHourWorked = game.LastHourWorked,
            UnfinishedRollOvers = game.UnfinishedRollOvers,
        };

    /// <summary>To be called last when a career is opened, since opening it uses random numbers.</summary>
    public void ApplyTo(Game game)
    {
        game.LastHourWorked = LastHourWorked;
        game.UnfinishedRollOvers = UnfinishedRollOvers;
        game.Random.SetSeed(Chance);
        game.Random.ZeroStates = ChanceZeroStates;
        Game.Rand.SetSeed(OtherChance);
    }
}
