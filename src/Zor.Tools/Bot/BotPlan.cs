using Zor.World;

namespace Zor.Tools;

/// <summary>What the bot is to play, and how.</summary>
/// <param name="Folder">For pictures and reports.</param>
/// <param name="WatchEvery">Of so many matches it watches one whole; the others it sees in their goals alone. 0 for none.</param>
/// <param name="Looks">At every stop it looks at every page, which must not change the career.</param>
/// <param name="ReloadEvery">After so many matches it leaves the career and loads it again; 0 for never.</param>
/// <param name="MostStall">Milliseconds that the window may stand still without a word.</param>
public sealed record BotPlan(CareerPlan Career, string Folder, int WatchEvery, bool Looks, int ReloadEvery, double MostStall)
{
    /// <summary>It goes on with a kept career, and keeps it again.</summary>
    public bool Continues { get; init; }

    /// <summary>It presses only what the guide points at, as far as the guide leads.</summary>
    public bool Follows { get; init; }

    /// <summary>It works in its office once a month instead of every day, to get through years.</summary>
    public bool Hurries { get; init; }

    /// <summary>It wins whatever its country plays.</summary>
    public bool WinsWithCountry { get; init; }

    /// <summary>Megabytes that the game may hold when it is left alone in the end; nothing if nobody asks.</summary>
    public int? MostMemory { get; init; }

    /// <summary>For so long all that a player does with his career comes by turns; nothing for an ordinary run.</summary>
    public TimeSpan Turns { get; init; }

    /// <summary>For so long it presses at random, and does nothing else; nothing for an ordinary run.</summary>
    public TimeSpan Wild { get; init; }
}
