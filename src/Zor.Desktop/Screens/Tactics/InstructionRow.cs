using ME;

namespace Zor.Desktop;

/// <summary>An instruction that the user gives his team: its name, its options, and where the choice is stored.</summary>
public sealed record InstructionRow(
    TextKey Name,
    InstructionType Type,
    OrderedDictionary<byte, TextKey> Titles,
    Func<cInstructions, TacticsOption> Option
)
{
    public static IReadOnlyList<InstructionRow> General { get; } =
    [
        new("tactics-width", InstructionType.Width, Tactics.widthStyle, inst => inst.width),
        new("inst-mentality", InstructionType.Mentality, Tactics.mentalityStyle, inst => inst.mentality),
        new("inst-tempoid", InstructionType.Tempo, Tactics.tempoStyle, inst => inst.tempoid),
        new("tactics-creativity", InstructionType.CreativeStyle, Tactics.creativeStyle, inst => inst.creativity),
        new(
            "tactical-option-workrate",
            InstructionType.Workrate,
            InWords(Tactics.workrateStyle, "work-rate-low", "work-rate-normal", "work-rate-high"),
            inst => inst.workrateid
        ),
        new(
            "tactical-option-formation-fluidity",
            InstructionType.FormationFluidity,
            Tactics.formationFluidityStyle,
            inst => inst.formationFluidityid
        ),
    ];

    public static IReadOnlyList<InstructionRow> Attack { get; } =
    [
        new("inst-passingstyleid", InstructionType.Passing, Tactics.passingStyles, inst => inst.passingstyleid),
        new("inst-attackingstyle", InstructionType.AttackingStyle, Tactics.attackingStyle, inst => inst.attackingstyle),
        new("tactics-forwards", InstructionType.Forwards, Tactics.forwardsInstruction, inst => inst.attforwards),
        new("wide-play", InstructionType.Wingers, Tactics.wingersInstruction, inst => inst.attwingers),
        new(
            "tactical-option-build-up-play",
            InstructionType.BuildUpPlay,
            InWords(Tactics.BuildUpPlayStyle, "build-up-slow", "build-up-normal", "build-up-fast"),
            inst => inst.attbuildupplay
        ),
    ];

    public static IReadOnlyList<InstructionRow> Defence { get; } =
    [
        new("inst-pressingid", InstructionType.PressingStyle, Tactics.pressingStyle, inst => inst.pressingid),
        new("inst-tacklingstyle", InstructionType.Tackle, Tactics.tacklingStyles, inst => inst.tacklingstyle),
        new(
            "tactics-backline",
            InstructionType.Backline,
            InWords(Tactics.backLineStyle, "back-line-low", "inst-backline-3", "back-line-high"),
            inst => inst.backline
        ),
        new(
            "tactical-option-time-wasting",
            InstructionType.TimeWasting,
            InWords(Tactics.TimeWasting, "time-wasting-low", "time-wasting-normal", "time-wasting-high"),
            inst => inst.timewasting
        ),
    ];

    public static IReadOnlyList<InstructionRow> All { get; } = [.. General, .. Attack, .. Defence];

    /// <summary>The options of an instruction with their names.</summary>
    public static OrderedDictionary<byte, TextKey> TitlesOf(InstructionType type) =>
        All.FirstOrDefault(row => row.Type == type)?.Titles ?? Tactics.TitlesOf(type);

    /// <summary>
    /// Gives the options names of their own, because most languages call a tempo slow, a work rate low and a back line deep.
    /// </summary>
    private static OrderedDictionary<byte, TextKey> InWords(OrderedDictionary<byte, TextKey> titles, params TextKey[] words) =>
        new(titles.Keys.Zip(words, KeyValuePair.Create));
}
