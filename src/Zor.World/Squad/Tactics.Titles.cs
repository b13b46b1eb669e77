using static Zor.Core.Translation;

namespace Zor.World;

/// <remarks>The text keys of each instruction by its value, in the order in which they are offered.</remarks>
public static partial class Tactics
{
    public static readonly OrderedDictionary<byte, string> tacklingStyles = Titles(
        3,
        Key("inst-tacklingstyle-3"),
        Key("inst-tacklingstyle-4"),
        Key("inst-tacklingstyle-5")
    );

    public static readonly OrderedDictionary<byte, string> passingStyles = Titles(
        1,
        Key("inst-passingstyleid-1"),
        Key("inst-passingstyleid-2"),
        Key("inst-passingstyleid-3"),
        Key("inst-passingstyleid-4")
    );

    public static readonly OrderedDictionary<byte, string> tempoStyle = Titles(
        1,
        Key("inst-tempoid-1"),
        Key("inst-tempoid-2"),
        Key("inst-tempoid-3")
    );

    public static readonly OrderedDictionary<byte, string> workrateStyle = new(tempoStyle);

    public static readonly OrderedDictionary<byte, string> formationFluidityStyle = Titles(
        1,
        Key("inst-creativity-1"),
        Key("inst-creativity-2"),
        Key("inst-creativity-3")
    );

    public static readonly OrderedDictionary<byte, string> BuildUpPlayStyle = new(tempoStyle);

    public static readonly OrderedDictionary<byte, string> CounterAttackStyle = Titles(CounterAttackOn, Key("yes"), Key("no"));

    public static readonly OrderedDictionary<byte, string> TimeWasting = Titles(
        1,
        Key("tactical-option-low"),
        Key("inst-tempoid-2"),
        Key("intensity-high")
    );

    public static readonly OrderedDictionary<byte, string> SweeperKeeper = Titles(SweeperKeeperOn, Key("yes"), Key("no"));

    public static readonly OrderedDictionary<byte, string> widthStyle = Titles(
        1,
        Key("inst-width-1"),
        Key("inst-width-3"),
        Key("inst-width-5")
    );

    public static readonly OrderedDictionary<byte, string> mentalityStyle = Titles(
        1,
        Key("inst-mentality-1"),
        Key("inst-mentality-2"),
        Key("inst-mentality-3"),
        Key("inst-mentality-4"),
        Key("inst-mentality-5")
    );

    public static readonly OrderedDictionary<byte, string> attackingStyle = Titles(
        1,
        Key("inst-attackingstyle-1"),
        Key("inst-attackingstyle-2"),
        Key("inst-attackingstyle-3"),
        Key("inst-attackingstyle-4"),
        Key("inst-attackingstyle-5")
    );

    public static readonly OrderedDictionary<byte, string> pressingStyle = Titles(
        1,
        Key("inst-pressingid-1"),
        Key("inst-pressingid-2"),
        Key("inst-pressingid-3")
    );

    public static readonly OrderedDictionary<byte, string> creativeStyle = Titles(
        1,
        Key("tactical-option-cautious"),
        Key("tactical-option-balanced"),
        Key("tactical-option-bold")
    );

    public static readonly OrderedDictionary<byte, string> forwardsInstruction = Titles(
        1,
        Key("inst-attackingstyle-1"),
        Key("inst-att-forwards-2"),
        Key("inst-att-forwards-1")
    );

    public static readonly OrderedDictionary<byte, string> midfieldersInstruction = Titles(
        1,
        Key("inst-attackingstyle-1"),
        Key("inst-att-midfielders-2"),
        Key("inst-att-midfielders-1")
    );

    public static readonly OrderedDictionary<byte, string> wingersInstruction = Titles(
        1,
        Key("inst-attackingstyle-1"),
        Key("inst-att-wingers-3"),
        Key("inst-att-wingers-1"),
        Key("inst-att-forwards-2")
    );

    public static readonly OrderedDictionary<byte, string> backLineStyle = Titles(
        1,
        Key("intensity-low"),
        Key("inst-backline-3"),
        Key("intensity-high")
    );

    /// <summary>Empty for a type that is none.</summary>
    public static OrderedDictionary<byte, string> TitlesOf(InstructionType instType) =>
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
    public static string GetTitleKey(InstructionType instType, byte val) =>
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

    private static OrderedDictionary<byte, string> Titles(byte first, params string[] keys)
    {
        var titles = new OrderedDictionary<byte, string>();
        foreach (string key in keys)
            titles.Add(first++, key);
        return titles;
    }
}
