namespace Zor.Desktop;

/// <summary>What the pages say of national teams.</summary>
public static class NationTexts
{
    /// <summary>How far the team is expected to get in the tournament that it plays or waits for.</summary>
    [TextFamily("international-expectation-", "win", "final", "semi", "quarter", "r16", "group", "none")]
    public static string ExpectationOf(InternationalTeam team) =>
        team.CurrentOrNextCompetition() is { } tournament
            ? Translation.GetText(
                $"international-expectation-{team.CurrentExpectation.ToString().ToLowerInvariant()}",
                ("CompetitionName", tournament.PackName)
            )
            : Translation.GetText("no-current-comp");

    /// <summary>Why a player may not come or go.</summary>
    public static string Reason(SquadErrorCode code) =>
        code switch
        {
            SquadErrorCode.TooManyPlayers => Translation.GetText("too-many-players"),
            SquadErrorCode.NotEnoughPlayers => Translation.GetText("not-enough-players"),
            SquadErrorCode.NotEnoughKeepers => Translation.GetText("not-enough-keepers"),
            SquadErrorCode.TooManyInjuredPlayers => Translation.GetText("too-many-injuries"),
            SquadErrorCode.TooManySuspendedPlayers => Translation.GetText("too-many-suspensions"),
            SquadErrorCode.InternationalRetired => Translation.GetText("international-retired"),
            _ => Translation.GetText("int-squad-locked"),
        };

    public static string Warning(SquadWarningCode code) =>
        code switch
        {
            SquadWarningCode.LowOnDefenders => Translation.GetText("low-defenders"),
            SquadWarningCode.LowOnMidfielders => Translation.GetText("low-midfielders"),
            _ => Translation.GetText("low-forwards"),
        };
}
