using Zor.World;

namespace Zor.Tools;

/// <summary>What the bot is to play, and how.</summary>
/// <param name="Folder">The folder for pictures and reports.</param>
/// <param name="WatchEvery">One match of so many is watched in full, of the others only the goals; 0 for none in full.</param>
/// <param name="Looks">Whether to open every page at every stop, which must not change the career.</param>
/// <param name="ReloadEvery">After how many matches the bot leaves the career and loads it again; 0 for never.</param>
/// <param name="MostStall">For how many milliseconds the window may freeze without a sign that it is busy.</param>
public sealed record BotPlan(CareerPlan Career, string Folder, int WatchEvery, bool Looks, int ReloadEvery, double MostStall)
{
    /// <summary>Whether the bot continues a saved career, and saves it again at the end.</summary>
    public bool Continues { get; init; }

    /// <summary>Whether the bot does its office work once a month instead of every day, to get through years.</summary>
    public bool Hurries { get; init; }

    /// <summary>Whether the bot's national team wins all its matches.</summary>
    public bool WinsWithCountry { get; init; }

    /// <summary>How many megabytes the game may use at the end, when it is left alone; null for no limit.</summary>
    public int? MostMemory { get; init; }

    /// <summary>Whether the bot presses everything but Continue twice, and tries out every button that it finds.</summary>
    public bool Twice { get; init; }

    /// <summary>
    /// For how long the bot does everything that a player can do with his career, in random order; zero for an ordinary run.
    /// </summary>
    public TimeSpan Turns { get; init; }

    /// <summary>For how long the bot presses at random and does nothing else; zero for an ordinary run.</summary>
    public TimeSpan Wild { get; init; }
}
