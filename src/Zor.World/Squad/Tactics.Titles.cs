using static Zor.Core.Translation;

namespace Zor.World;

/// <remarks>The text keys of each instruction by its value, in the order in which they are offered.</remarks>
public static partial class Tactics
{
    public static readonly OrderedDictionary<byte, TextKey> tacklingStyles = Titles(
        3,
        "inst-tacklingstyle-3",
        "inst-tacklingstyle-4",
        "inst-tacklingstyle-5"
    );

    public static readonly OrderedDictionary<byte, TextKey> passingStyles = Titles(
        1,
        "inst-passingstyleid-1",
        "inst-passingstyleid-2",
        "inst-passingstyleid-3",
        "inst-passingstyleid-4"
    );

    public static readonly OrderedDictionary<byte, TextKey> tempoStyle = Titles(1, "inst-tempoid-1", "inst-tempoid-2", "inst-tempoid-3");

    public static readonly OrderedDictionary<byte, TextKey> workrateStyle = new(tempoStyle);

    public static readonly OrderedDictionary<byte, TextKey> formationFluidityStyle = Titles(
        1,
        "inst-creativity-1",
        "inst-creativity-2",
        "inst-creativity-3"
    );

    public static readonly OrderedDictionary<byte, TextKey> BuildUpPlayStyle = new(tempoStyle);

    public static readonly OrderedDictionary<byte, TextKey> CounterAttackStyle = Titles(CounterAttackOn, "yes", "no");

    public static readonly OrderedDictionary<byte, TextKey> TimeWasting = Titles(
        1,
        "tactical-option-low",
        "inst-tempoid-2",
        "intensity-high"
    );

    public static readonly OrderedDictionary<byte, TextKey> SweeperKeeper = Titles(SweeperKeeperOn, "yes", "no");

    public static readonly OrderedDictionary<byte, TextKey> widthStyle = Titles(1, "inst-width-1", "inst-width-3", "inst-width-5");

    public static readonly OrderedDictionary<byte, TextKey> mentalityStyle = Titles(
        1,
        "inst-mentality-1",
        "inst-mentality-2",
        "inst-mentality-3",
        "inst-mentality-4",
        "inst-mentality-5"
    );

    public static readonly OrderedDictionary<byte, TextKey> attackingStyle = Titles(
        1,
        "inst-attackingstyle-1",
        "inst-attackingstyle-2",
        "inst-attackingstyle-3",
        "inst-attackingstyle-4",
        "inst-attackingstyle-5"
    );

    public static readonly OrderedDictionary<byte, TextKey> pressingStyle = Titles(
        1,
        "inst-pressingid-1",
        "inst-pressingid-2",
        "inst-pressingid-3"
    );

    public static readonly OrderedDictionary<byte, TextKey> creativeStyle = Titles(
        1,
        "tactical-option-cautious",
        "tactical-option-balanced",
        "tactical-option-bold"
    );

    public static readonly OrderedDictionary<byte, TextKey> forwardsInstruction = Titles(
        1,
        "inst-attackingstyle-1",
        "inst-att-forwards-2",
        "inst-att-forwards-1"
    );

    public static readonly OrderedDictionary<byte, TextKey> midfieldersInstruction = Titles(
        1,
        "inst-attackingstyle-1",
        "inst-att-midfielders-2",
        "inst-att-midfielders-1"
    );

    public static readonly OrderedDictionary<byte, TextKey> wingersInstruction = Titles(
        1,
        "inst-attackingstyle-1",
        "inst-att-wingers-3",
        "inst-att-wingers-1",
        "inst-att-forwards-2"
    );

    public static readonly OrderedDictionary<byte, TextKey> backLineStyle = Titles(1, "intensity-low", "inst-backline-3", "intensity-high");

    /// <summary>The texts for all values of an instruction; empty for an unknown one.</summary>
    public static OrderedDictionary<byte, TextKey> TitlesOf(InstructionType instType) =>
        instType switch
        {
            InstructionType.Tackle => tacklingStyles,
            InstructionType.Passing => passingStyles,
            InstructionType.Tempo => tempoStyle,
            InstructionType.Workrate => workrateStyle,
            InstructionType.FormationFluidity => formationFluidityStyle,
            InstructionType.BuildUpPlay => BuildUpPlayStyle,
            InstructionType.CounterAttack => CounterAttackStyle,
            InstructionType.TimeWasting => TimeWasting,
            InstructionType.SweeperKeeper => SweeperKeeper,
            InstructionType.Width => widthStyle,
            InstructionType.Mentality => mentalityStyle,
            InstructionType.AttackingStyle => attackingStyle,
            InstructionType.PressingStyle => pressingStyle,
            InstructionType.CreativeStyle => creativeStyle,
            InstructionType.Forwards => forwardsInstruction,
            InstructionType.Midfielders => midfieldersInstruction,
            InstructionType.Wingers => wingersInstruction,
            InstructionType.Backline => backLineStyle,
            _ => [],
        };

    /// <summary>The text key of an instruction's value. The two switches count from 0.</summary>
    public static TextKey GetTitleKey(InstructionType instType, byte val) =>
        TitlesOf(instType)
            .GetValueOrDefault(
                instType switch
                {
                    InstructionType.CounterAttack => (byte)(val + CounterAttackOn),
                    InstructionType.SweeperKeeper => (byte)(val + SweeperKeeperOn),
                    _ => val,
                },
                ""
            );

    private static OrderedDictionary<byte, TextKey> Titles(byte first, params TextKey[] keys)
    {
        var titles = new OrderedDictionary<byte, TextKey>();
        foreach (TextKey key in keys)
            titles.Add(first++, key);
        return titles;
    }
}
