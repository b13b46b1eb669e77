namespace Zor.Desktop;

/// <summary>Texts about national teams.</summary>
public static class NationTexts
{
    /// <summary>
    /// How far the team is expected to get in the tournament that it plays or waits for. Nothing is expected of the match for third place.
    /// </summary>
    public static string ExpectationOf(InternationalTeam team) =>
        team.PlaysForThirdPlace
            ? Translation.GetText(InternationalConfig.ThirdPlace)
            : Text(team.CurrentOrNextCompetition(), team.CurrentExpectation);

    public static string TitleOfTournament(InternationalTeam team) =>
        Translation.GetText(team.HasMatchesLeft ? "this-tournament" : "next-tournament");

    /// <summary>The host of a tournament, if it is known, and the first day.</summary>
    public static string HostAndStart(Competition tournament)
    {
        string start = TimeDateHelpers.FullDate(tournament.NextStart);
        return tournament.NextHost is > 0 and var host ? Written.List([CountryData.GetName(host), start]) : start;
    }

    /// <summary>Why the board trusts the user more or less than before; null when the match is no longer recorded.</summary>
    public static string? ReasonOf(TrustChange change, InternationalTeam team)
    {
        if (change.Tournament > 0)
            return Written.Named(
                Game.GetInstance().g_competitions[change.Tournament].PackName,
                change.Rounds == 0
                    ? Translation.GetText("trust-aim-enough")
                    : Translation.GetText(
                        change.Rounds > 0 ? "trust-beyond-aim" : "trust-short-of-aim",
                        ("Rounds", Math.Abs(change.Rounds).ToString(AppState.Culture))
                    )
            );
        var match = Game.GetInstance()
            .g_season.Schedule.GetFixturesForInternationalTeam(team.AssociationID, includePastFixtures: true)
            .Find(match => match.Time == change.Date);
        if (match == null)
            return null;
        string result = $"{match.HomeClubName} {FixtureViews.Of(match).Score} {match.AwayClubName}";
        return (change.Amount > 0, change.Rounds) switch
        {
            (true, < 0) => Written.Named(result, Translation.GetText("trust-as-outsiders")),
            (false, > 0) => Written.Named(result, Translation.GetText("trust-as-favourites")),
            _ => result,
        };
    }

    /// <summary>Why a player may not be called up or removed.</summary>
    public static string Reason(SquadErrorCode code) =>
        code switch
        {
            SquadErrorCode.TooManyPlayers => Translation.GetText("too-many-players"),
            SquadErrorCode.NotEnoughPlayers => Translation.GetText("not-enough-players"),
            SquadErrorCode.NotEnoughKeepers => Translation.GetText("not-enough-keepers"),
            SquadErrorCode.TooManyInjuredPlayers => Translation.GetText("too-many-injuries"),
            SquadErrorCode.TooManySuspendedPlayers => Translation.GetText("too-many-suspensions"),
            SquadErrorCode.InternationalRetired => Translation.GetText("international-retired"),
            SquadErrorCode.OtherCountry => Translation.GetText("int-other-country"),
            _ => Translation.GetText("int-squad-locked"),
        };

    public static string Warning(SquadWarningCode code) =>
        code switch
        {
            SquadWarningCode.LowOnDefenders => Translation.GetText("low-defenders"),
            SquadWarningCode.LowOnMidfielders => Translation.GetText("low-midfielders"),
            _ => Translation.GetText("low-forwards"),
        };

    [TextFamily("international-expectation-", "win", "final", "semi", "quarter", "r16", "group", "none")]
    private static string Text(Competition? tournament, InternationalTeam.CompetitionResult result) =>
        tournament == null
            ? Translation.GetText("no-current-comp")
            : Translation.GetText(
                $"international-expectation-{TournamentRules.Of(tournament.ID)!.AimFor(result).ToString().ToLowerInvariant()}",
                ("CompetitionName", tournament.PackName)
            );
}
