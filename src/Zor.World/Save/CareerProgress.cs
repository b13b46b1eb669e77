namespace Zor.World;

/// <summary>How far chance and the calendar have come: what a career needs beside its records to go on as if it had never been closed.</summary>
internal sealed class CareerProgress
{
    /// <summary>Where the career's chance stands.</summary>
    public int Chance { get; set; }

    public int ChanceZeroStates { get; set; }

    /// <summary>Where the chance outside the career stands, so that loading once more changes nothing.</summary>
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

    /// <summary>Comes last, since opening a career draws from its chance.</summary>
    public void ApplyTo(Game game)
    {
        game.LastHourWorked = LastHourWorked;
        game.UnfinishedRollOvers = UnfinishedRollOvers;
        game.Random.SetSeed(Chance);
        game.Random.ZeroStates = ChanceZeroStates;
        Game.Rand.SetSeed(OtherChance);
    }
}
