using static Zor.Core.Translation;

namespace Zor.Desktop;

/// <summary>What each option of a team instruction is called, and what it does.</summary>
public static class InstructionDescriptionStrings
{
    // Per instruction and option value, in the order shown: the key of its name and that of its explanation.
    private static readonly Dictionary<InstructionType, (byte Value, string Name, string Explanation)[]> Options = new()
    {
        [InstructionType.Tackle] =
        [
            (3, Key("inst-tacklingstyle-3"), Key("tackle-normal-desc")),
            (4, Key("inst-tacklingstyle-4"), Key("tackle-hard-desc")),
            (5, Key("inst-tacklingstyle-5"), Key("tackle-aggressive-desc")),
        ],
        [InstructionType.Passing] =
        [
            (1, Key("inst-passingstyleid-1"), Key("passing-style-short-desc")),
            (2, Key("inst-passingstyleid-2"), Key("passing-style-mixed-desc")),
            (3, Key("inst-passingstyleid-3"), Key("passing-style-direct-desc")),
            (4, Key("inst-passingstyleid-4"), Key("passing-style-long-ball-desc")),
        ],
        [InstructionType.Tempo] =
        [
            (1, Key("inst-tempoid-1"), Key("tempo-slow-desc")),
            (2, Key("inst-tempoid-2"), Key("tempo-normal-desc")),
            (3, Key("inst-tempoid-3"), Key("tempo-fast-desc")),
        ],
        [InstructionType.Workrate] =
        [
            (1, Key("inst-tempoid-1"), Key("work-rate-slow-desc")),
            (2, Key("inst-tempoid-2"), Key("work-rate-normal-desc")),
            (3, Key("inst-tempoid-3"), Key("work-rate-fast-desc")),
        ],
        [InstructionType.FormationFluidity] =
        [
            (1, Key("inst-creativity-1"), Key("formation-fluidity-dis-desc")),
            (2, Key("inst-creativity-2"), Key("formation-fluidity-normal-desc")),
            (3, Key("inst-creativity-3"), Key("formation-fluidity-adv-desc")),
        ],
        [InstructionType.BuildUpPlay] =
        [
            (1, Key("inst-tempoid-1"), Key("build-up-play-slow-desc")),
            (2, Key("inst-tempoid-2"), Key("build-up-play-normal-desc")),
            (3, Key("inst-tempoid-3"), Key("build-up-play-fast-desc")),
        ],
        [InstructionType.CounterAttack] =
        [
            (2, Key("yes"), Key("counter-attack-true-desc")),
            (3, Key("no"), Key("counter-attack-false-desc")),
        ],
        [InstructionType.TimeWasting] =
        [
            (1, Key("tactical-option-low"), Key("time-wasting-low-desc")),
            (2, Key("inst-tempoid-2"), Key("time-wasting-normal-desc")),
            (3, Key("intensity-high"), Key("time-wasting-high-desc")),
        ],
        [InstructionType.SweeperKeeper] =
        [
            (1, Key("yes"), Key("sweeper-keeper-true-desc")),
            (2, Key("no"), Key("sweeper-keeper-false-desc")),
        ],
        [InstructionType.Width] =
        [
            (1, Key("inst-width-1"), Key("width-narrow-desc")),
            (2, Key("inst-width-3"), Key("width-normal-desc")),
            (3, Key("inst-width-5"), Key("width-wide-desc")),
        ],
        [InstructionType.Mentality] =
        [
            (1, Key("inst-mentality-1"), Key("mentality-v-def-desc")),
            (2, Key("inst-mentality-2"), Key("mentality-def-desc")),
            (3, Key("inst-mentality-3"), Key("mentality-normal-desc")),
            (4, Key("inst-mentality-4"), Key("mentality-att-desc")),
            (5, Key("inst-mentality-5"), Key("mentality-v-att-desc")),
        ],
        [InstructionType.AttackingStyle] =
        [
            (1, Key("inst-attackingstyle-1"), Key("attacking-style-mixed-desc")),
            (2, Key("inst-attackingstyle-2"), Key("attacking-style-both-flanks-desc")),
            (3, Key("inst-attackingstyle-3"), Key("attacking-style-left-flank-desc")),
            (4, Key("inst-attackingstyle-4"), Key("attacking-style-right-flank-desc")),
            (5, Key("inst-attackingstyle-5"), Key("attacking-style-through-middle-desc")),
        ],
        [InstructionType.PressingStyle] =
        [
            (1, Key("inst-pressingid-1"), Key("own-area-desc")),
            (2, Key("inst-pressingid-2"), Key("own-half-desc")),
            (3, Key("inst-pressingid-3"), Key("all-over-desc")),
        ],
        [InstructionType.CreativeStyle] =
        [
            (1, Key("tactical-option-cautious"), Key("creativity-cautious-desc")),
            (2, Key("tactical-option-balanced"), Key("creativity-balanced-desc")),
            (3, Key("tactical-option-bold"), Key("creativity-bold-desc")),
        ],
        [InstructionType.Forwards] =
        [
            (1, Key("inst-attackingstyle-1"), Key("forwards-mixed-desc")),
            (2, Key("inst-att-forwards-2"), Key("forwards-work-into-box-desc")),
            (3, Key("inst-att-forwards-1"), Key("forwards-shoot-on-sight-desc")),
        ],
        [InstructionType.Midfielders] =
        [
            (1, Key("inst-attackingstyle-1"), Key("inst-attackingstyle-1")),
            (2, Key("inst-att-midfielders-2"), Key("inst-att-midfielders-2")),
            (3, Key("inst-att-midfielders-1"), Key("inst-att-midfielders-1")),
        ],
        [InstructionType.Wingers] =
        [
            (1, Key("inst-attackingstyle-1"), Key("wide-play-mixed-desc")),
            (2, Key("inst-att-wingers-3"), Key("wide-play-byline-crosses-desc")),
            (3, Key("inst-att-wingers-1"), Key("wide-play-early-crosses-desc")),
            (4, Key("inst-att-forwards-2"), Key("wide-play-work-into-box-desc")),
        ],
        [InstructionType.Backline] =
        [
            (1, Key("intensity-low"), Key("back-line-low-desc")),
            (2, Key("inst-backline-3"), Key("back-line-normal-desc")),
            (3, Key("intensity-high"), Key("back-line-high-desc")),
        ],
    };

    /// <summary>Every option with its explanation below, a blank line after each.</summary>
    public static string GetDescriptionKey(InstructionType instType) => Options.TryGetValue(instType, out var options)
        ? string.Concat(options.Select(option => $"{GetText(option.Name)}\n{GetText(option.Explanation)}\n\n"))
        : "";
}
