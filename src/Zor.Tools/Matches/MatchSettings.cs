using System.Globalization;
using System.Reflection;
using ME;
using Zor.Core;

namespace Zor.Tools;

/// <summary>Reads the settings for a match from the command line: tuning values, instructions, and changes during the match.</summary>
public static class MatchSettings
{
    /// <summary>Reads a tuning value of the engine; null when the text is not one.</summary>
    public static Action<cMatchSetup>? ReadTuning(string setting)
    {
        string[] parts = setting.Split('=');
        return
            parts.Length == 2
            && TuningValues.Find(new(), parts[0]) is not null
            && float.TryParse(parts[1], CultureInfo.InvariantCulture, out float value)
            ? setup => TuningValues.Find(setup, parts[0])!.ModifyValue(value)
            : null;
    }

    public static cMatchSetup CreateSetup(IEnumerable<string> settings, List<string> faults)
    {
        var setup = new cMatchSetup();
        foreach (string setting in settings)
        {
            if (ReadTuning(setting) is { } tune)
                tune(setup);
            else
                faults.Add($"{setting} is no tuning value: SHOOT_WEIGHT=3000 would be.");
        }
        return setup;
    }

    public static void Instruct(
        SeFixtureInfoTeamData side,
        IReadOnlyDictionary<int, FormationPosData[]> formations,
        byte? formation,
        string[] settings,
        List<string> faults
    )
    {
        // The computer's manager would change the instructions during the match.
        side.isAI &= settings.Length == 0;
        var inst = side.inst;
        inst.formationid = formation ?? inst.formationid;
        foreach (string setting in settings)
        {
            if (ReadInstruction(setting) is { } instruct)
                instruct(inst);
            else if (setting.Split('=') is ["role", var name] && RolePlaces.Read(name) is { } role)
                RolePlaces.Give(inst, formations, role);
            else
                faults.Add($"{setting} is no instruction: backline=3, counterattack=true or \"strategy=High Press\" would be.");
        }
    }

    public static Action<cInstructions>? ReadInstruction(string setting)
    {
        string[] parts = setting.Split('=');
        if (parts is ["strategy", var strategy])
            return Strategies.Find(strategy);
        if (parts.Length != 2 || typeof(cInstructions).GetField(parts[0], BindingFlags.Public | BindingFlags.Instance) is not { } field)
            return null;
        if (field.FieldType == typeof(bool))
            return bool.TryParse(parts[1], out bool on) ? inst => field.SetValue(inst, on) : null;
        if (!byte.TryParse(parts[1], CultureInfo.InvariantCulture, out byte code))
            return null;
        if (field.FieldType == typeof(TacticsOption))
            return inst => ((TacticsOption)field.GetValue(inst)!).value = code;
        return field.Name == nameof(cInstructions.formationid) && TestFormations.All.ContainsKey(code)
            ? inst => inst.formationid = code
            : null;
    }

    public static List<TacticsOrder> ReadOrders(MatchOptions options, List<string> faults)
    {
        var orders = new List<TacticsOrder>();
        foreach (var (side, changes) in new[] { (TeamID.HOME, options.HomeChange), (TeamID.AWAY, options.AwayChange) })
        {
            foreach (string change in changes)
            {
                string[] parts = change.Split(':');
                if (
                    parts.Length == 2
                    && int.TryParse(parts[0], CultureInfo.InvariantCulture, out int minute)
                    && ReadChange(parts[1]) is { } order
                )
                    orders.Add(new(minute, side, order));
                else
                    faults.Add($"{change} is no change: 30:mentality=5 or 60:9=15 would be.");
            }
        }
        return [.. orders.OrderBy(order => order.minute)];
    }

    /// <summary>Reads a change during the match: an instruction, or two numbers of players who change places.</summary>
    private static Action<cTactics>? ReadChange(string change)
    {
        if (ReadInstruction(change) is { } instruct)
            return tactics => instruct(tactics.inst!);
        int[] men =
        [
            .. change.Split('=').Select(number => int.TryParse(number, CultureInfo.InvariantCulture, out int value) ? value - 1 : -1),
        ];
        if (men.Length != 2 || men.Any(man => man is < 0 or >= cTactics.SQUAD_SIZE))
            return null;
        return tactics => (tactics.lineUp[men[0]], tactics.lineUp[men[1]]) = (tactics.lineUp[men[1]], tactics.lineUp[men[0]]);
    }
}
