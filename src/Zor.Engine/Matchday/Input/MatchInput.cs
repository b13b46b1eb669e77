using Zor.Core;

namespace ME;

/// <summary>Everything that a match depends on: the same input gives the same match.</summary>
public sealed class MatchInput
{
    private const int FewestPlayers = 7;

    public required int seed { get; init; }

    public required SeFixtureInfoData fixture { get; init; }

    /// <summary>By formation id the cells of its eleven places, the goalkeeper's first.</summary>
    public required IReadOnlyDictionary<int, FormationPosData[]> formations { get; init; }

    public required IClipTable clips { get; init; }

    public cMatchSetup setup { get; init; } = new();

    /// <summary>The substitutions that each side may make.</summary>
    public int subsPermitted { get; init; } = cMatchSetup.NUM_SUBS_PERMITTED;

    /// <summary>Changes the computer's sides during the match; without one they play as they began.</summary>
    public ISideManager? manager { get; set; }

    /// <summary>One line for each thing that a match could not be played with.</summary>
    public List<string> FindFaults()
    {
        var faults = new List<string>();
        CheckSide(fixture.home, "home", faults);
        CheckSide(fixture.away, "away", faults);
        return faults;
    }

    private void CheckSide(SeFixtureInfoTeamData side, string name, List<string> faults)
    {
        int fit = 0;
        for (int number = 1; number < side.players.Length; number++)
        {
            if (side.players[number] is not { } player)
                continue;
            if (number <= cMatchSetup.NUM_STARTING_PLAYERS && player.injType == 0)
                fit++;
            CheckPlayer(player, $"{name} player {number}", faults);
        }
        if (fit < FewestPlayers)
            faults.Add($"The {name} side has {fit} players fit to start; a match needs {FewestPlayers}.");
        if (side.players.Length < 2 || side.players[1] is not { } first || (first.pos & (int)PlayerPosition.GK) == 0)
            faults.Add($"The {name} side has no goalkeeper as its player 1.");
        if (!formations.TryGetValue(side.inst.formationid, out var cells) || cells.Length != cInstructions.SLOTS)
            faults.Add($"The {name} side's formation {side.inst.formationid} is unknown.");
    }

    private static void CheckPlayer(SePlayerInfo player, string name, List<string> faults)
    {
        if (player.Skills.Any(skill => !(skill.value >= 0f && skill.value <= 20f)))
            faults.Add($"An attribute of {name} lies outside 0 to 20.");
        if (!(player.fitness.value >= 0f && player.fitness.value <= 100f))
            faults.Add($"The fitness of {name} lies outside 0 to 100.");
        if (!(player.height >= 1.5f && player.height <= 2.1f))
            faults.Add($"The height of {name} lies outside 1.5 to 2.1 m.");
    }
}
