using ME;

namespace Zor.Desktop;

/// <summary>An instruction that the user gives his side: what it is called, what may be chosen, and where it is kept.</summary>
public sealed record InstructionRow(string Name, OrderedDictionary<byte, string> Titles, Func<cInstructions, TacticsOption> Option)
{
    public static IReadOnlyList<InstructionRow> General { get; } =
    [
        new(Translation.Key("tactics-width"), Tactics.widthStyle, inst => inst.width),
        new(Translation.Key("inst-mentality"), Tactics.mentalityStyle, inst => inst.mentality),
        new(Translation.Key("inst-tempoid"), Tactics.tempoStyle, inst => inst.tempoid),
        new(Translation.Key("tactics-creativity"), Tactics.creativeStyle, inst => inst.creativity),
        new(Translation.Key("tactical-option-workrate"), Tactics.workrateStyle, inst => inst.workrateid),
        new(Translation.Key("tactical-option-formation-fluidity"), Tactics.formationFluidityStyle, inst => inst.formationFluidityid),
    ];

    public static IReadOnlyList<InstructionRow> Attack { get; } =
    [
        new(Translation.Key("inst-passingstyleid"), Tactics.passingStyles, inst => inst.passingstyleid),
        new(Translation.Key("inst-attackingstyle"), Tactics.attackingStyle, inst => inst.attackingstyle),
        new(Translation.Key("tactics-forwards"), Tactics.forwardsInstruction, inst => inst.attforwards),
        new(Translation.Key("wide-play"), Tactics.wingersInstruction, inst => inst.attwingers),
        new(Translation.Key("tactical-option-build-up-play"), Tactics.BuildUpPlayStyle, inst => inst.attbuildupplay),
    ];

    public static IReadOnlyList<InstructionRow> Defence { get; } =
    [
        new(Translation.Key("inst-pressingid"), Tactics.pressingStyle, inst => inst.pressingid),
        new(Translation.Key("inst-tacklingstyle"), Tactics.tacklingStyles, inst => inst.tacklingstyle),
        new(Translation.Key("tactics-backline"), Tactics.backLineStyle, inst => inst.backline),
        new(Translation.Key("tactical-option-time-wasting"), Tactics.TimeWasting, inst => inst.timewasting),
    ];
}
