using ME;

namespace Zor.Tools;

/// <summary>The values of an instruction or a tuning value that are compared.</summary>
/// <param name="IsInstruction">Only one side plays by it then.</param>
public sealed record MatchSweep(string Name, bool IsInstruction, IReadOnlyList<(string Value, Action<MatchInput> Change)> Values)
{
    /// <param name="side">Who plays by an instruction.</param>
    /// <returns>Null, and a fault, for a text that names neither.</returns>
    public static MatchSweep? Read(string text, TeamID side, List<string> faults)
    {
        var values = new List<(string, Action<MatchInput>)>();
        if (text.Split('=') is [var name, var list])
        {
            bool isTuning = side == TeamID.HOME && MatchSettings.ReadTuning($"{name}=0") is not null;
            foreach (string value in list.Split(','))
            {
                string setting = $"{name}={value}";
                if (isTuning && MatchSettings.ReadTuning(setting) is { } tune)
                    values.Add((value, input => tune(input.setup)));
                else if (!isTuning && MatchSettings.ReadInstruction(setting) is { } instruct)
                    values.Add((value, input => Lead(side == TeamID.HOME ? input.fixture.home : input.fixture.away, instruct)));
                else
                    break;
            }
            if (values.Count == list.Split(',').Length)
                return new(side == TeamID.HOME ? name : $"{name} of the away side", !isTuning, values);
        }
        faults.Add($"{text} is no sweep: mentality=1,3,5, \"strategy=High Press,Park Bus\" or SHOOT_WEIGHT=2000,3000 would be.");
        return null;
    }

    /// <summary>Each value of the one with each of the others.</summary>
    public static IEnumerable<(string Value, Action<MatchInput> Change)> Combine(IReadOnlyList<MatchSweep> sweeps) =>
        sweeps
            .Skip(1)
            .Aggregate(
                sweeps[0].Values.AsEnumerable(),
                (all, sweep) => from one in all from other in sweep.Values select ($"{one.Value}, {other.Value}", one.Change + other.Change)
            );

    /// <summary>A manager would change what he finds, so the side is led as a user leads it who says no more.</summary>
    private static void Lead(SeFixtureInfoTeamData side, Action<cInstructions> instruct)
    {
        side.isAI = false;
        instruct(side.inst);
    }
}
