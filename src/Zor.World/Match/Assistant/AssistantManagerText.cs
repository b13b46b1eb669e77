using ME;

namespace Zor.World;

/// <summary>Chooses a text for what the assistant has noticed, and fills in the names.</summary>
/// <param name="opponent">The name of the other side.</param>
/// <param name="rand">A generator of its own, so that the choice of texts changes neither the match nor the career.</param>
public sealed partial class AssistantManagerText(string opponent, cRand rand)
{
    /// <summary>From this gap between the average ratings on, one side is far better.</summary>
    public const int ClearlyBetter = 15;

    private const int SlightlyBetter = 5,
        ClearlyMore = 2;

    /// <summary>The texts that the assistant has used in this match.</summary>
    public List<string> Said { get; } = [];

    /// <summary>Whether texts that recommend a substitution are left out, because the user has none left.</summary>
    public bool HasRemovedReferencesToSubs { get; private set; }

    public void RemoveAllReferencesToSubs() => HasRemovedReferencesToSubs = true;

    public string GetStringForRatingsComparison(int ratingsGap) =>
        Fill(
            ratingsGap switch
            {
                >= ClearlyBetter => LargePlayerAdvantage,
                >= SlightlyBetter => SlightPlayerAdvantage,
                > -SlightlyBetter => EvenlyMatchedTeams,
                > -ClearlyBetter => SlightOpponentAdvantage,
                _ => LargeOpponentAdvantage,
            }
        );

    public string GetFixtureText(bool isFreindly, bool isFinal, string compName) =>
        isFreindly ? Fill(Freindly)
        : isFinal ? Fill(Final, ("Cup Name", compName))
        : "";

    public string GetHalfTimeScoreText(int myScore, int opponentScore) =>
        Fill(ByScore(myScore, opponentScore, HalfTimeWinningText, HalfTimeDrawingText, HalfTimeLosingText));

    /// <param name="isDecided">Whether one side leads so clearly that the user should think of the next match.</param>
    public string GetNearEndScoreText(int myScore, int opponentScore, bool isDecided) =>
        Fill(
            isDecided && !HasRemovedReferencesToSubs
                ? ByScore(myScore, opponentScore, EasyVictory, [], HopelessLoss)
                : ByScore(
                    myScore,
                    opponentScore,
                    NearEndWinningText,
                    HasRemovedReferencesToSubs ? NearEndDrawingText[1..] : NearEndDrawingText,
                    NearEndLosingText
                )
        );

    public string GetLowShotsText() => Fill(OnLowShots);

    public string GetFlankComparisonText(GridSection flank, bool hasAdvantage) =>
        Fill(
            flank switch
            {
                GridSection.Left => hasAdvantage ? LeftFlankAdvantage : LeftFlankDisadvantage,
                GridSection.Right => hasAdvantage ? RightFlankAdvantage : RightFlankDisadvantage,
                _ => hasAdvantage ? CenterAdvantage : CenterDisadvantage,
            }
        );

    /// <summary>Comments on the number of players in each line. The differences are the user's players minus the opponent's.</summary>
    public string GetFormationWarningString(int attackerDifference, int midfieldDifference, int defenderDifference) =>
        Join(
            midfieldDifference switch
            {
                >= ClearlyMore => PlayerMidfieldOutnumberOppMidfield,
                <= -ClearlyMore => PlayerMidfieldOutnumberedByOppMidfield,
                _ => [],
            },
            attackerDifference switch
            {
                <= -ClearlyMore => PlayerAttackersOutnumberdDefence,
                // One forward less than the opponent has defenders is enough.
                _ => PlayerAttackersOutnumberDefence,
            },
            defenderDifference switch
            {
                >= ClearlyMore => PlayerDefenceOutnumberAttackers,
                <= 0 => PlayerDefenceOutnumberdAttackers,
                _ => [],
            }
        );

    /// <param name="values">The results of the analysis in their order. Negative ones are poor.</param>
    public string GetAttackText(IReadOnlyList<int> values, int playerScore, int opponentScore, int attackerScore) =>
        attackerScore >= 1
            ? Fill(ByScore(playerScore, opponentScore, AttackersDoingWellWinning, AttackersDoingWellDraw, AttackersDoingWellLosing))
            : Join(
                ByScore(
                    playerScore,
                    opponentScore,
                    AttackersDoingPoorlyWinning,
                    HasRemovedReferencesToSubs ? AttackersDoingPoorlyDraw[..1] : AttackersDoingPoorlyDraw,
                    AttackersDoingPoorlyLosing
                ),
                Worst(values, AttackerPoorPossession, AttackerPoorAccuracy, AttackersIntercepted)
            );

    public string GetDefenderText(IReadOnlyList<int> values, int playerScore, int opponentScore, int defenceScore) =>
        defenceScore >= 1
            ? Fill(ByScore(playerScore, opponentScore, DefendersDoingWellWinning, DefendersDoingWellDrawing, DefendersDoingWellLosing))
            : Join(
                ByScore(playerScore, opponentScore, DefendersDoingPoorlyWinning, DefendersDoingPoorlyDrawing, DefendersDoingPoorlyLosing),
                Worst(values, AttackerPoorPossession, DefendersLettingShotsIn, DefendersNotIntercepting)
            );

    public string GetMidfielderAnalysisText(IReadOnlyList<int> values, int playerScore, int opponentScore, int midfielderScore) =>
        midfielderScore >= 1
            ? Fill(
                ByScore(
                    playerScore,
                    opponentScore,
                    MidfieldDoingWellWin,
                    // When the user's side has scored, the texts that ask for a first goal are left out.
                    playerScore == 0
                        ? MidfieldDoingWellDraw
                        : MidfieldDoingWellDraw[1..],
                    playerScore == 0 ? MidfieldDoingWellLose : MidfieldDoingWellLose[1..]
                )
            )
            : Join(
                // For a side that leads there is no general criticism, only the worst result.
                ByScore(playerScore, opponentScore, [], MidfieldDoingPoorlyDraw, MidfieldDoingPoorlyLose),
                Worst(values, MidfieldPoorPossession, MidfieldPoorAccuracy, MidfieldersNotMovingBall)
            );

    public string GetRatingsText(string nameOfPlayer) => About(RatingsText, nameOfPlayer);

    public string GetFitnessWarningText(string name) => About(FitnessWarningText, name);

    public string GetFitnessSubWarningText(string name) =>
        About(HasRemovedReferencesToSubs ? FitnessWarningText : FitnessSubWarningText, name);

    public string GetCardWarningText(string playerWarned) => About(CardWarningText, playerWarned);

    public string GetInjuryWarningText(string playerInjured) => About(InjuryWarningText, playerInjured);

    /// <param name="attack">How many of the opponent's instructions suggest an attacking side.</param>
    /// <param name="defence">How many of them suggest a defensive side.</param>
    public string GetPreMatchFormationComment(string formationName, int attack, int defence) =>
        Written.Sentences(
            Fill(["am-formationcomment"], ("Formation", formationName)),
            Fill(
                (attack - defence) switch
                {
                    >= 2 => Aggressive,
                    <= -2 => Defensive,
                    _ => [],
                }
            )
        );

    /// <summary>A second sentence about a poor performance: its worst result, if there is a text for that.</summary>
    private static TextKey[] Worst(IReadOnlyList<int> values, params ReadOnlySpan<TextKey[]> remarks) =>
        AssistantManager_PlayerComparison.GetAreaDoingPoorly(values) is var worst && worst >= 0 && worst < remarks.Length
            ? remarks[worst]
            : [];

    private static TextKey[] ByScore(int own, int other, TextKey[] leading, TextKey[] level, TextKey[] behind) =>
        own > other ? leading
        : own == other ? level
        : behind;

    private string About(TextKey[] keys, string player) => Fill(keys, ("Player Name", player));

    private bool HasSaid(string text) => Said.Exists(said => said.Contains(text, StringComparison.Ordinal));

    private string Join(params ReadOnlySpan<TextKey[]> lists)
    {
        var parts = new List<string>();
        foreach (TextKey[] keys in lists)
        {
            if (keys.Length > 0)
                parts.Add(Fill(keys));
        }
        return Written.Sentences(parts);
    }

    /// <summary>
    /// Chooses one of the texts at random and fills in the names. A text is only repeated when there is no other. Empty when the list is.
    /// </summary>
    private string Fill(TextKey[] keys, params ReadOnlySpan<(string Name, string Value)> names)
    {
        (string Name, string Value)[] gaps = [("Opponent Club Name", opponent), .. names];
        string[] texts = Array.ConvertAll(keys, key => Translation.GetText(key, gaps));
        string[] fresh = Array.FindAll(texts, text => !HasSaid(text));
        return rand.list(fresh.Length > 0 ? fresh : texts) ?? "";
    }
}
