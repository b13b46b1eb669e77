namespace Zor.World;

/// <summary>What happens in the world at each hour of the day. The steps draw random numbers, so their order must stay.</summary>
internal sealed partial class HourlyWork(Game game, GameLoopController loop)
{
    private const int OpeningHour = 10;

    private DateTime Now => game.CurrentDate;

    private bool IsFirstOfMonth => Now.Day == 1;

    public void Run()
    {
        int hour = Now.Hour;
        if (hour == 0 && IsFirstOfMonth)
            game.Do("month", BeginMonth);
        game.Do("world awards", Awards.Process);
        switch (hour)
        {
            case 0:
                Midnight();
                break;
            case 1:
                AfterMidnight();
                break;
            case 2:
                game.Do("season logs", game.SeasonLogHealthCheck);
                break;
            case 6:
                game.Do("job offers", OfferJobs);
                break;
            case 7:
                game.Do("leagues", LeagueList.DailyTasks);
                game.Do("players", PlayerList.Process);
                if (Game.CurrentUserClub is { } warned)
                    PauseIf("contracts", warned.CreatePlayerContractWarnings);
                break;
            case Training.HourOfDay:
                Morning();
                break;
            case Game.TransfersProcessedHourOfDay:
                Market();
                break;
            case 10:
                game.Do("concerns", PlayerConcernsScheduler.Instance.Process);
                break;
            case 11:
                BeforeNoon();
                break;
            case Game.CupDrawHourOfDay:
                if (Now.DayOfWeek is DayOfWeek.Sunday or DayOfWeek.Thursday)
                    game.Do("cup draws", Cup.DrawNextRoundIfDue);
                PauseIf("transfer deadline", LastHoursOfTrade);
                break;
            case Game.ContinentalCupDrawHourOfDay:
                game.Do("competitions", Competition.ProgressCompetitionIfRequired);
                game.Do("friendlies of countries", InternationalFriendly.ProcessDaily);
                PauseIf("transfer deadline", LastHoursOfTrade);
                break;
            case 23:
                PauseIf("transfer deadline", LastHoursOfTrade);
                break;
        }
        if (Game.CurrentUserClub != null && hour >= Training.HourOfDay)
            game.Do("questions", PlayerQuestions.Hear);
        // Without a club the user has no matches that would stop the calendar, so it stops once a week.
        if (Game.IsOutOfWork && Now is { DayOfWeek: DayOfWeek.Saturday, Hour: 12 })
        {
            Shell.Current.ShowToast(Translation.GetText("out-of-work"), ToastKind.Stop);
            loop.PauseGameLoop(-1);
        }
    }

    /// <summary>Finishes building work, which is checked every hour rather than once a day.</summary>
    public void Build()
    {
        if (Game.CurrentUserClub == null)
            return;
        // A new stand opens in the daytime.
        if (Now.Hour >= OpeningHour)
            game.Do("stadium", Stadium.ProcessStadiumUpgrade);
        game.Do("facilities", Facilities.ProcessUpgrades);
        if (App.DEBUG_TOOLS_PROCESSING)
            return;
        game.Do("pre-season", PreSeason.LaunchPreSeasonIfRequired);
        if (game.IsCreateClubSave)
            game.Do("investors", CreateClub.ShowInvestors);
    }

    /// <summary>Stops the calendar three times on the last day of a transfer window, and tells the user why.</summary>
    private bool LastHoursOfTrade()
    {
        if (!TransfersController.GetInstance().ProcessLastDayOfTransferWindow() || Game.CurrentUserClub == null)
            return false;
        if (!App.DEBUG_TOOLS_PROCESSING)
            Shell.Current.ShowToast(TransferWindowHandler.WordsOfLastDay, ToastKind.Stop);
        return true;
    }

    /// <summary>
    /// Does a step and stops the calendar if the user is needed. A letter that came with the step is opened; without one the user sees his
    /// home page.
    /// </summary>
    /// <param name="step">The name of the step.</param>
    /// <param name="isUserNeeded">Does the step, and says whether the user is needed.</param>
    /// <param name="reason">What the user is told when no letter says why the calendar stops.</param>
    private void PauseIf(string step, Func<bool> isUserNeeded, TextKey? reason = null) =>
        game.Do(
            step,
            () =>
            {
                int? before = Messages.NewestToStopFor?.Id;
                if (!isUserNeeded())
                    return;
                // A question that waited before the step does not hide the one that came with it.
                var letter = Messages.ToAnswer is { } question && question.Id != before ? question : Messages.NewestToStopFor;
                if (letter is { Read: false } && letter.Id != before)
                {
                    loop.PauseGameLoopForResponseMessage(letter.Id);
                    return;
                }
                if (reason is { } why)
                    Shell.Current.ShowToast(OfClub(Translation.GetText(why)), ToastKind.Stop);
                loop.PauseGameLoop(-1);
            }
        );

    /// <summary>Names the club when the user is at his country's pages, so that he does not look for the matter there.</summary>
    private static string OfClub(string words) =>
        Shell.Mode == GameMode.International && Game.CurrentUserClubData is { } club ? Written.Named(club.Name, words) : words;
}
