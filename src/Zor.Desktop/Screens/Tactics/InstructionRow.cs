using ME;

namespace Zor.Desktop;

/// <summary>An instruction that the user gives his side: what it is called, what may be chosen, and where it is kept.</summary>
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
        new("tactical-option-workrate", InstructionType.Workrate, Tactics.workrateStyle, inst => inst.workrateid),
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
        new("tactical-option-build-up-play", InstructionType.BuildUpPlay, Tactics.BuildUpPlayStyle, inst => inst.attbuildupplay),
    ];

    public static IReadOnlyList<InstructionRow> Defence { get; } =
    [
        new("inst-pressingid", InstructionType.PressingStyle, Tactics.pressingStyle, inst => inst.pressingid),
        new("inst-tacklingstyle", InstructionType.Tackle, Tactics.tacklingStyles, inst => inst.tacklingstyle),
        new("tactics-backline", InstructionType.Backline, Tactics.backLineStyle, inst => inst.backline),
        new("tactical-option-time-wasting", InstructionType.TimeWasting, Tactics.TimeWasting, inst => inst.timewasting),
    ];
}
