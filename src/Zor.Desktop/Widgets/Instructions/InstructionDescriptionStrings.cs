using static Zor.Core.Translation;

namespace Zor.Desktop;

/// <summary>What each option of a team instruction does.</summary>
public static class InstructionDescriptionStrings
{
    /// <summary>The keys of the explanations, in the order in which the options are offered.</summary>
    // csharpier-ignore
    private static readonly Dictionary<InstructionType, string[]> Explanations = new()
    {
        [InstructionType.Tackle] = [Key("tackle-normal-desc"), Key("tackle-hard-desc"), Key("tackle-aggressive-desc")],
        [InstructionType.Passing] =
            [Key("passing-style-short-desc"), Key("passing-style-mixed-desc"), Key("passing-style-direct-desc"), Key("passing-style-long-ball-desc")],
        [InstructionType.Tempo] = [Key("tempo-slow-desc"), Key("tempo-normal-desc"), Key("tempo-fast-desc")],
        [InstructionType.Workrate] = [Key("work-rate-slow-desc"), Key("work-rate-normal-desc"), Key("work-rate-fast-desc")],
        [InstructionType.FormationFluidity] = [Key("formation-fluidity-dis-desc"), Key("formation-fluidity-normal-desc"), Key("formation-fluidity-adv-desc")],
        [InstructionType.BuildUpPlay] = [Key("build-up-play-slow-desc"), Key("build-up-play-normal-desc"), Key("build-up-play-fast-desc")],
        [InstructionType.CounterAttack] = [Key("counter-attack-true-desc"), Key("counter-attack-false-desc")],
        [InstructionType.TimeWasting] = [Key("time-wasting-low-desc"), Key("time-wasting-normal-desc"), Key("time-wasting-high-desc")],
        [InstructionType.SweeperKeeper] = [Key("sweeper-keeper-true-desc"), Key("sweeper-keeper-false-desc")],
        [InstructionType.Width] = [Key("width-narrow-desc"), Key("width-normal-desc"), Key("width-wide-desc")],
        [InstructionType.Mentality] =
            [Key("mentality-v-def-desc"), Key("mentality-def-desc"), Key("mentality-normal-desc"), Key("mentality-att-desc"), Key("mentality-v-att-desc")],
        [InstructionType.AttackingStyle] =
        [
            Key("attacking-style-mixed-desc"), Key("attacking-style-both-flanks-desc"), Key("attacking-style-left-flank-desc"),
            Key("attacking-style-right-flank-desc"), Key("attacking-style-through-middle-desc"),
        ],
        [InstructionType.PressingStyle] = [Key("own-area-desc"), Key("own-half-desc"), Key("all-over-desc")],
        [InstructionType.CreativeStyle] = [Key("creativity-cautious-desc"), Key("creativity-balanced-desc"), Key("creativity-bold-desc")],
        [InstructionType.Forwards] = [Key("forwards-mixed-desc"), Key("forwards-work-into-box-desc"), Key("forwards-shoot-on-sight-desc")],
        [InstructionType.Midfielders] = [Key("inst-attackingstyle-1"), Key("inst-att-midfielders-2"), Key("inst-att-midfielders-1")],
        [InstructionType.Wingers] =
            [Key("wide-play-mixed-desc"), Key("wide-play-byline-crosses-desc"), Key("wide-play-early-crosses-desc"), Key("wide-play-work-into-box-desc")],
        [InstructionType.Backline] = [Key("back-line-low-desc"), Key("back-line-normal-desc"), Key("back-line-high-desc")],
    };

    /// <summary>Every option with its explanation below, a blank line after each.</summary>
    public static string GetDescriptionKey(InstructionType instType) =>
        Explanations.TryGetValue(instType, out var explanations)
            ? string.Concat(
                Tactics.TitlesOf(instType).Values.Zip(explanations, (title, explanation) => $"{GetText(title)}\n{GetText(explanation)}\n\n")
            )
            : "";
}
