using ME;

namespace Zor.Tools;

/// <summary>The values of an instruction or a tuning value that are compared.</summary>
/// <param name="IsInstruction">Only the home side plays by it then.</param>
public sealed record MatchSweep(string Name, bool IsInstruction, IReadOnlyList<(string Value, Action<MatchInput> Change)> Values)
{
    /// <returns>Null, and a fault, for a text that names neither.</returns>
    public static MatchSweep? Read(string text, List<string> faults)
    {
        var values = new List<(string, Action<MatchInput>)>();
        if (text.Split('=') is [var name, var list])
        {
            foreach (string value in list.Split(','))
            {
                string setting = $"{name}={value}";
                if (MatchSettings.ReadTuning(setting) is { } tune)
                    values.Add((value, input => tune(input.setup)));
                else if (MatchSettings.ReadInstruction(setting) is { } instruct)
                    values.Add((value, input => Lead(input.fixture.home, instruct)));
                else
                    break;
            }
            if (values.Count == list.Split(',').Length)
                return new(name, MatchSettings.ReadTuning($"{name}=0") is null, values);
        }
        faults.Add($"{text} is no sweep: mentality=1,3,5 or SHOOT_WEIGHT=2000,3000 would be.");
        return null;
    }

    /// <summary>A manager would change what he finds, so the side is led as a user leads it who says no more.</summary>
    private static void Lead(SeFixtureInfoTeamData side, Action<cInstructions> instruct)
    {
        side.isAI = false;
        instruct(side.inst);
    }
}
