using ME;

namespace Zor.Desktop;

/// <summary>An instruction that the user gives his side: what it is called, what may be chosen, and where it is kept.</summary>
public sealed record InstructionRow(
    string Name,
    InstructionType Type,
    OrderedDictionary<byte, string> Titles,
    Func<cInstructions, TacticsOption> Option
)
{
    public static IReadOnlyList<InstructionRow> General { get; } =
    [
        new(Translation.Key("tactics-width"), InstructionType.Width, Tactics.widthStyle, inst => inst.width),
        new(Translation.Key("inst-mentality"), InstructionType.Mentality, Tactics.mentalityStyle, inst => inst.mentality),
        new(Translation.Key("inst-tempoid"), InstructionType.Tempo, Tactics.tempoStyle, inst => inst.tempoid),
        new(Translation.Key("tactics-creativity"), InstructionType.CreativeStyle, Tactics.creativeStyle, inst => inst.creativity),
        new(Translation.Key("tactical-option-workrate"), InstructionType.Workrate, Tactics.workrateStyle, inst => inst.workrateid),
        new(
            Translation.Key("tactical-option-formation-fluidity"),
            InstructionType.FormationFluidity,
            Tactics.formationFluidityStyle,
            inst => inst.formationFluidityid
        ),
    ];

    public static IReadOnlyList<InstructionRow> Attack { get; } =
    [
        new(Translation.Key("inst-passingstyleid"), InstructionType.Passing, Tactics.passingStyles, inst => inst.passingstyleid),
        new(Translation.Key("inst-attackingstyle"), InstructionType.AttackingStyle, Tactics.attackingStyle, inst => inst.attackingstyle),
        new(Translation.Key("tactics-forwards"), InstructionType.Forwards, Tactics.forwardsInstruction, inst => inst.attforwards),
        new(Translation.Key("wide-play"), InstructionType.Wingers, Tactics.wingersInstruction, inst => inst.attwingers),
        new(
            Translation.Key("tactical-option-build-up-play"),
            InstructionType.BuildUpPlay,
            Tactics.BuildUpPlayStyle,
            inst => inst.attbuildupplay
        ),
    ];

    public static IReadOnlyList<InstructionRow> Defence { get; } =
    [
        new(Translation.Key("inst-pressingid"), InstructionType.PressingStyle, Tactics.pressingStyle, inst => inst.pressingid),
        new(Translation.Key("inst-tacklingstyle"), InstructionType.Tackle, Tactics.tacklingStyles, inst => inst.tacklingstyle),
        new(Translation.Key("tactics-backline"), InstructionType.Backline, Tactics.backLineStyle, inst => inst.backline),
        new(Translation.Key("tactical-option-time-wasting"), InstructionType.TimeWasting, Tactics.TimeWasting, inst => inst.timewasting),
    ];
}
