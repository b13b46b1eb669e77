using ME;
using Zor.Core;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>An instruction of the tactics board, with its values in the order in which they are offered.</summary>
public sealed record BoardChoice(string Name, IReadOnlyList<BoardValue> Values)
{
    public static IReadOnlyList<BoardChoice> All { get; } =
    [
        .. InstructionRow.All.Select(Steps),
        Switch("tactical-option-counter-attack", (inst, isOn) => inst.counterattack = isOn),
        Switch("tactical-option-sweeper-keeper", (inst, isOn) => inst.sweeperKeeper = isOn),
    ];

    /// <param name="names">The names, separated by commas; "all" for all instructions.</param>
    public static IEnumerable<BoardChoice> Find(string names) =>
        names == "all" ? All : All.Where(choice => names.Split(',').Contains(choice.Name, StringComparer.OrdinalIgnoreCase));

    /// <summary>Gives a side the usual instructions and only this one change.</summary>
    public static void Lead(SeFixtureInfoTeamData side, BoardValue? value)
    {
        // The computer's manager would change the instructions during the match.
        side.isAI = false;
        foreach (var usual in All.Select(choice => choice.Values.First(value => value.IsUsual)).Append(value))
            usual?.Give(side.inst);
    }

    private static BoardChoice Steps(InstructionRow row)
    {
        byte usual = row.Option(new cInstructions()).value;
        return new(
            Translation.GetText(row.Name),
            [
                .. row.Titles.Select(title => new BoardValue(
                    Translation.GetText(title.Value),
                    title.Key == usual,
                    inst => row.Option(inst).value = title.Key
                )),
            ]
        );
    }

    private static BoardChoice Switch(TextKey name, Action<cInstructions, bool> set) =>
        new(Translation.GetText(name), [new("off", true, inst => set(inst, false)), new("on", false, inst => set(inst, true))]);
}
