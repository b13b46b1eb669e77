namespace Zor.Desktop;

/// <summary>What the Continue button says: its word, and where it leads.</summary>
public sealed record ContinueState(string Text, string Next)
{
    /// <summary>The number of hours after which the calendar stops by itself.</summary>
    private const int Longest = Game.MaxHoursToProgress - 1;

    /// <param name="match">The user's next match; the minimum date for none.</param>
    /// <param name="isSquadWanted">Whether his country waits for him to name its players.</param>
    /// <param name="squadDue">When his country will ask for them; null when that is not to be expected.</param>
    /// <param name="teams">
    /// The team that plays that match, and the country whose squad is to be named. Null for a user who leads only one team.
    /// </param>
    /// <param name="training">What becomes of the week's training, when this is its hour.</param>
    public static ContinueState Of(
        FlowPosition flow,
        int screen,
        bool isAnswerWanted,
        DateTime now,
        DateTime match,
        bool isSquadWanted = false,
        DateTime? squadDue = null,
        (string Match, string Squad)? teams = null,
        TextKey? training = null
    ) =>
        flow switch
        {
            FlowPosition.Off when isAnswerWanted => new(Translation.GetText("respond"), Translation.GetText("continue-answer")),
            FlowPosition.Off when isSquadWanted => new(
                Translation.GetText("respond"),
                teams is { Squad: var country }
                    ? Written.Named(Translation.GetText("squad"), country)
                    : Translation.GetText("continue-squad")
            ),
            FlowPosition.Off when training is { } session => new(Translation.GetText("continue"), Translation.GetText(session)),
            FlowPosition.Off or FlowPosition.Finish or FlowPosition.Breakout => new(
                Translation.GetText("continue"),
                To(now, match, squadDue, teams)
            ),
            FlowPosition.BringUptodate => new(Translation.GetText("continue"), Translation.GetText("continue-results")),
            // On this day only other teams play.
            FlowPosition.Fixtures when match != now => new(Translation.GetText("continue"), Translation.GetText("continue-results")),
            _ when screen == Constants.MATCH_PREVIEW_SCREEEN => new(Translation.GetText("continue"), Translation.GetText("continue-match")),
            FlowPosition.Fixtures when screen != Constants.MATCHDAY_RESULTS_SCREEN => new(
                Translation.GetText("continue"),
                teams is { Match: var team }
                    ? Translation.GetText("continue-to-match", ("Day", team))
                    : Translation.GetText("continue-fixtures")
            ),
            _ when screen == Constants.TACTICS_SCREEN || flow == FlowPosition.TypeSelectA => new(
                Translation.GetText("continue"),
                Translation.GetText("continue-preview")
            ),
            _ => new(Translation.GetText("continue"), Translation.GetText("continue-tactics")),
        };

    private static string To(DateTime now, DateTime match, DateTime? squadDue, (string Match, string Squad)? teams)
    {
        var longest = now.AddHours(Longest);
        bool isMatchNear = match >= now && match <= longest;
        if (squadDue >= now && squadDue <= longest && !(isMatchNear && match < squadDue))
            return teams is { Squad: var country }
                ? Written.Named(Translation.GetText("squad"), country)
                : Written.Named(Translation.GetText("int-name-squad"), TimeDateHelpers.GetShortDayNameByDay((int)squadDue.Value.DayOfWeek));
        // No match is known, and no day is named: that would be a promise, and most weeks bring something before it.
        if (match < now)
            return Translation.GetText("continue-open");
        // The team's name takes so much room that everything else is kept short.
        if (teams is { Match: var team })
            return Written.Named(
                team,
                isMatchNear ? TimeDateHelpers.GetShortDayNameByDay((int)match.DayOfWeek) + TimeOf(match) : MatchTexts.Day(match, now)
            );
        return isMatchNear
            ? Translation.GetText("continue-to-match", ("Day", DayOf(match) + TimeOf(match)))
            // Further ahead, the weekday alone would say too little.
            : Translation.GetText("continue-to-match", ("Day", MatchTexts.Day(match, now) + TimeOf(match)));

        static string DayOf(DateTime stop) => TimeDateHelpers.GetLongDayName(stop.DayOfWeek);

        static string TimeOf(DateTime stop) => stop.Hour == 0 ? "" : $" {TimeDateHelpers.FormatTimeOnly(stop)}";
    }
}
