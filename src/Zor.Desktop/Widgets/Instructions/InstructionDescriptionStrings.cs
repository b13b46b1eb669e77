using static Zor.Core.Translation;

namespace Zor.Desktop;

/// <summary>Explains the options of each team instruction.</summary>
public static class InstructionDescriptionStrings
{
    /// <summary>The keys of the explanations, in the order in which the options are offered.</summary>
    // csharpier-ignore
    private static readonly Dictionary<InstructionType, TextKey[]> Explanations = new()
    {
        [InstructionType.Tackle] = ["tackle-normal-desc", "tackle-hard-desc", "tackle-aggressive-desc"],
        [InstructionType.Passing] =
            ["passing-style-short-desc", "passing-style-mixed-desc", "passing-style-direct-desc", "passing-style-long-ball-desc"],
        [InstructionType.Tempo] = ["tempo-slow-desc", "tempo-normal-desc", "tempo-fast-desc"],
        [InstructionType.Workrate] = ["work-rate-slow-desc", "work-rate-normal-desc", "work-rate-fast-desc"],
        [InstructionType.FormationFluidity] = ["formation-fluidity-dis-desc", "formation-fluidity-normal-desc", "formation-fluidity-adv-desc"],
        [InstructionType.BuildUpPlay] = ["build-up-play-slow-desc", "build-up-play-normal-desc", "build-up-play-fast-desc"],
        [InstructionType.CounterAttack] = ["counter-attack-true-desc", "counter-attack-false-desc"],
        [InstructionType.TimeWasting] = ["time-wasting-low-desc", "time-wasting-normal-desc", "time-wasting-high-desc"],
        [InstructionType.SweeperKeeper] = ["sweeper-keeper-true-desc", "sweeper-keeper-false-desc"],
        [InstructionType.Width] = ["width-narrow-desc", "width-normal-desc", "width-wide-desc"],
        [InstructionType.Mentality] =
            ["mentality-v-def-desc", "mentality-def-desc", "mentality-normal-desc", "mentality-att-desc", "mentality-v-att-desc"],
        [InstructionType.AttackingStyle] =
        [
            "attacking-style-mixed-desc", "attacking-style-both-flanks-desc", "attacking-style-left-flank-desc",
            "attacking-style-right-flank-desc", "attacking-style-through-middle-desc",
        ],
        [InstructionType.PressingStyle] = ["own-area-desc", "own-half-desc", "all-over-desc"],
        [InstructionType.CreativeStyle] = ["creativity-cautious-desc", "creativity-balanced-desc", "creativity-bold-desc"],
        [InstructionType.Forwards] = ["forwards-mixed-desc", "forwards-work-into-box-desc", "forwards-shoot-on-sight-desc"],
        [InstructionType.Midfielders] = ["inst-attackingstyle-1", "inst-att-midfielders-2", "inst-att-midfielders-1"],
        [InstructionType.Wingers] =
            ["wide-play-mixed-desc", "wide-play-byline-crosses-desc", "wide-play-early-crosses-desc", "wide-play-work-into-box-desc"],
        [InstructionType.Backline] = ["back-line-low-desc", "back-line-normal-desc", "back-line-high-desc"],
    };

    /// <summary>The text with all options of an instruction, each with its explanation below and a blank line after it.</summary>
    public static string GetDescriptionKey(InstructionType instType) =>
        Explanations.TryGetValue(instType, out var explanations)
            ? string.Concat(
                InstructionRow
                    .TitlesOf(instType)
                    .Values.Zip(explanations, (title, explanation) => $"{GetText(title)}\n{GetText(explanation)}\n\n")
            )
            : "";
}
