namespace Zor.World;

internal sealed partial class HourlyWork
{
    private const int GamesOfAKnownManager = 10;
    private const int DaysOfWeek = 7;
    private const int MonthAfterTournaments = 8;

    /// <summary>Players are not called up by their countries in the first months of a career.</summary>
    private const int MonthsOfPeace = 6;
    private const int LoanReportTemplate = 324;

    private void BeginMonth()
    {
        DebugZor.Log($"DEBUG: Current date is: {Now}");
        game.g_trainingManager.RemoveReturnedPlayers();
        if (game.g_trainingManager.LoanReports.Count > 0)
        {
            MessageManager.LoanReport();
            if (Messages.FindUnread(LoanReportTemplate) is { } report)
                TasklistManager.CreateTask(TaskType.LoanReport, true, Constants.INBOX_SCREEN, report.Id);
        }
        if (Now.Month == MonthAfterTournaments && Now > game.StartDate.AddMonths(MonthsOfPeace))
        {
            game.InternationalController.ManagerController.EndYear();
            game.g_ManagerController.EndYear();
        }
        if (Game.CurrentUserClub != null)
            game.CaCGameOverManager.CheckState();
        Competition.ProcessInternationalChecksForFirstDayOfCurrentMonth(Now);
    }

    private void Midnight()
    {
        // Players grow older even while the user has no club.
        if (IsFirstOfMonth && Association.GetTopDivision(Game.CurrentUserClubAssociationID)?.SeasonOneStart == Now.Month)
            game.Do("new year of the people", Season.NewSeasonProcess);
        // Otherwise whoever is bought would cost what he was worth half a year ago, and lose or gain it as he signs.
        else if (Game.CurrentUserClubAssociation.IsFirstDayOfTransferWindow)
            game.Do("ratings before a window", Season.RateAnew);
        if (IsFirstOfMonth && Game.CurrentUserClub is { } closing)
            game.Do("books of the month", closing.CloseMonth);
        game.Do("records of countries", InternationalPlayerCareerStatsManager.Instance.ArchiveOldSeasons);
        game.Do("awards", Awards.Calculate);
        game.Do("health check", GameHealthCheck.DailyHealthCheck);
        if (Game.CurrentUserClub is { } club)
            PauseIf("sponsor", () => TakeSponsorMoney(club), "task-sponsor");
    }

    /// <returns>
    /// Whether the user is told that the club has no sponsor: when a deal has ended, and on the first of each month, since it costs so much.
    /// </returns>
    private bool TakeSponsorMoney(ManagedClub club)
    {
        club.UpdateBalanceLog();
        // A sponsor's contract that ends today must not pay for another season.
        bool hasEnded = club.CheckSponsorContract();
        if (!club.ShouldPaySponsorMoney())
            return hasEnded || IsFirstOfMonth && club.CurrentSponsor.ID == 0;
        club.PaySponsorMoney();
        if (club.CurrentSponsor.PaymentMethod == Sponsor.PaymentType.Annual)
            MessageManager.SponsorDealSecondSeason(club.CurrentSponsor.ID, club.GetAnnualSponsorMoney());
        return false;
    }

    private void AfterMidnight()
    {
        if (IsFirstOfMonth)
        {
            game.Do("new seasons", game.BringSeasonsUpToDate);
            game.Do("inbox", Messages.CleanupInbox);
            game.Do("news", WorldNews.DropOldStories);
            game.Do("club world cup", () => ClubWorldCupMessageHandler.TriggerScheduleMessageStartDecember(Now.Month));
            if (Game.CurrentUserClub != null)
                game.Do("board", game.ManagedClubProfile.CurrentClubConfidence.CalculateBoardConfidenceMonthly);
            game.Do("sacking", SackManager);
        }
        if (Game.CurrentUserClub is { } asked)
            game.Do("sponsors", asked.HearSponsors);
        game.Do("draws", Competition.DrawNextRoundIfDueDayArrived);
        if (Now.DayOfWeek != DayOfWeek.Saturday)
            return;
        game.Do("transfer counts", TransfersController.GetInstance().TransferTransactions.Update);
        if (Game.CurrentUserClub is { } club && Now > game.BalanceSheetTime.AddDays(DaysOfWeek - 1))
        {
            game.BalanceSheetTime = Now;
            game.Do("books", club.WeeklyBalanceSheetUpdate);
        }
    }

    /// <summary>
    /// Dismisses the user if the board has lost patience. A user without a job sees the clubs that would take him. The random numbers of
    /// the career are seeded by the date here.
    /// </summary>
    private void SackManager()
    {
        bool isSackedToday = Game.CurrentUserClub != null && ClubSacking.ProcessManagerSacking();
        if (!isSackedToday && Game.LastUserClub is not { sacked: true })
            return;
        game.Random.SetSeed(Now.GetEpochSeed());
        Shell.Current.ShowModal(GameModal.Sacked);
        if (isSackedToday)
            game.LeaveManagedClub();
        // These clubs wait for his answer until others call on the first of the next month.
        game.Undisturbed(() => game.jobApplicationManager.OpenOffers = ClubSacking.DrawOffers());
        // The save waits until the hour is done. Saved now, the career would lack the rest of the hour after loading.
        game.App.SaveNextContinue = true;
        loop.PauseGameLoop(-1);
    }

    private void OfferJobs()
    {
        var jobs = game.jobApplicationManager;
        if (!Game.IsOutOfWork)
            jobs.OpenOffers.Clear();
        if (App.DEBUG_TOOLS_PROCESSING || game.IsCreateClubSave)
            return;
        // The random number is drawn every day, even when other reasons rule out an offer.
        bool isDrawn = game.Random.GetRand() % Game.JobOfferPercentage == 0;
        if (
            !isDrawn
            || Game.CurrentUserClub == null
            || Game.CurrentUserClubData!.NumberOfLeagueGamesPlayed <= GamesOfAKnownManager
            || !jobs.MayBeAsked
        )
            return;
        // Which clubs it are does not change the course of the career.
        game.Undisturbed(() => jobs.OpenOffers = JobApplicationManager.DrawOffers());
        if (jobs.OpenOffers.Count == 0)
            return;
        Shell.Current.ShowModal(GameModal.JobOffers);
        loop.PauseGameLoop(-1);
    }

    private void Morning()
    {
        if (Game.CurrentUserClub != null)
            PauseIf("youth", YouthAcademy.ProcessYouthIntake, "task-youth-note");
        if (game.g_season.Schedule.HasSecondInternationalFriendlyBeenPlayed())
            game.Do("jobs with countries", game.InternationalController.ManagerController.AskUser);
        game.Do(
            "events",
            () =>
            {
                EventSystemController.TriggerEvents(RandomGameEvent.TriggerPoint.NewDay);
                var urgent = EventSystemController.UrgentMessages;
                // What the user has read counts as unread again, so that Continue leads him from one to the next before time passes.
                urgent.ForEach(message => message.Read = false);
                if (urgent is [var first, ..])
                    loop.PauseGameLoopForResponseMessage(first.Id);
            }
        );
        // A user who was sacked gets no more reports from scouts.
        if (Game.CurrentUserClub != null)
            PauseIf("scouts", Scouting.Process, "task-scout-returned-note");
    }

    private void Market()
    {
        // A user who was sacked has no squad to train.
        if (Game.CurrentUserClub != null)
            game.Do("training", WeeklyTraining.HoldIfDue);
        PauseIf("transfers", TransfersController.GetInstance().Process);
        CallUp();
        PauseIf("managers", LookForManagers);
        game.Do("managers of countries", game.InternationalController.ManagerController.HiringScheduler.Run);
        if (Game.CurrentUserClub != null)
            game.Do("user's squad", Game.CurrentUserClubData!.squad.HealthCheck);
        game.Do("league finances", LeagueFinancesController.UpdateLeagueFinances);
    }

    /// <returns>Whether a club has written to a user without one, who waits for nothing else.</returns>
    private bool LookForManagers()
    {
        var offers = game.jobApplicationManager.jobsOfferedToUser;
        int before = offers.Count;
        game.g_ManagerController.HiringScheduler.Run();
        return Game.IsOutOfWork && offers.Count > before;
    }

    /// <summary>Countries call up their players. A letter tells the user which of his players leave and when they come back.</summary>
    private void CallUp()
    {
        var here = Game.CurrentUserClubData?.squad.playerData.FindAll(player => !player.IsOnInternationalDuty) ?? [];
        game.Do("national squads", Competition.ProcessInternationalCompSquadSelection);
        game.Do("friendlies of countries", InternationalFriendly.ProcessDaily);
        // Whoever has been hurt since the squad was named stays at home.
        var leaving = here.FindAll(player => player is { IsOnInternationalDuty: true, IsInjured: false });
        if (leaving.Count == 0)
            return;
        var back = leaving.Max(player => Game.GetInternationalTeam(player.CountryDataID)!.InternationalDutyEnd);
        game.Do("letter about call-ups", () => MessageManager.PlayersWithCountries(leaving.ConvertAll(player => player.Id), back));
    }

    private void BeforeNoon()
    {
        game.Do(
            "questions",
            () =>
            {
                foreach (
                    var question in new[]
                    {
                        RandomEvent.QuestionType.LowBalance,
                        RandomEvent.QuestionType.Discipline,
                        RandomEvent.QuestionType.HighMorale,
                    }
                )
                    RandomEvent.SendMediaQuestion(question, null, -1, -1, -1, -1);
            }
        );
        if (Game.CurrentUserClub == null)
            return;
        if (Game.CurrentUserClubAssociation.MidSeasonTransferWindowDate == Now.Date)
            game.Do("progress", game.sendUserProgressMessage);
        PauseIf("match ahead", game.Matchday.BuildUpProcess);
    }
}
