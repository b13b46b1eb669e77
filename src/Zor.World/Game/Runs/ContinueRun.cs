namespace Zor.World;

/// <summary>Continues a career unattended up to the beginning of a day, as if the user pressed the button again and again.</summary>
public sealed class ContinueRun(Game game)
{
    /// <summary>If an hour takes more presses than this, the calendar no longer moves: a day has only a few pages that stop it.</summary>
    private const int MostPressesOfAnHour = 30;

    /// <summary>Whether the match engine plays the user's matches, as if he watched them without doing anything.</summary>
    public bool WatchesMatches { get; set; }

    /// <summary>Called after each press.</summary>
    public Action? Continued { get; init; }

    /// <returns>False for a target that is not after the career's date. Nothing happens then.</returns>
    public bool To(DateTime target)
    {
        if (target <= game.CurrentDate)
            return false;
        var office = Game.LastUserClub;
        var matchdayType = office?.MatchdayType ?? MatchdayType.EngineQuick;
        bool picked = App.debugAutoPickTeam;
        App.DEBUG_TOOLS_PROCESSING = App.DEBUG_TOOLS_PROCESSING_MATCH_ENGINE = App.SkipMatch = App.debugAutoPickTeam = true;
        App.DEBUG_TOOLS_PROCESSING_DATE = target;
        if (office != null)
            office.MatchdayType = WatchesMatches ? MatchdayType.Full3D : MatchdayType.EngineQuick;
        try
        {
            Run(target);
        }
        finally
        {
            App.DEBUG_TOOLS_PROCESSING = App.DEBUG_TOOLS_PROCESSING_MATCH_ENGINE = App.SkipMatch = false;
            App.DEBUG_TOOLS_PROCESSING_DATE = DateTime.MinValue;
            App.debugAutoPickTeam = picked;
            if (office != null)
                office.MatchdayType = matchdayType;
        }
        return true;
    }

    /// <summary>Ends the run after the press that is under way.</summary>
    public static void HaltAutoSimContinue() => App.DEBUG_TOOLS_PROCESSING = false;

    private void Run(DateTime target)
    {
        var (date, presses) = (game.CurrentDate, 0);
        while (game.CurrentDate < target && App.DEBUG_TOOLS_PROCESSING && !game.App.ReturningFromMatchday && !game.IsCareerOver)
        {
            game.Continue();
            Continued?.Invoke();
            AnswerPlayers();
            presses = game.CurrentDate == date ? presses + 1 : 0;
            date = game.CurrentDate;
            if (presses > MostPressesOfAnHour)
                throw new InvalidOperationException(
                    string.Create(CultureInfo.InvariantCulture, $"The calendar does not get past {date:yyyy-MM-dd HH:mm}.")
                );
        }
    }

    /// <summary>Answers the players who want something from the user, with a different answer each time.</summary>
    private void AnswerPlayers()
    {
        // The answers always come at the same hour, so that the career does not depend on how often the calendar stops.
        if (game.CurrentDate.Hour != Training.HourOfDay)
            return;
        foreach (
            var running in game.eventSystemController.PooledEvents.FindAll(running =>
                running is { StoredOptionIDs.Count: > 0, EventMessage.HasResponses: true }
            )
        )
            EventSystemController.Answer(
                running,
                running.StoredOptionIDs[(running.Int1 + game.CurrentDate.DayOfYear) % running.StoredOptionIDs.Count]
            );
    }
}
