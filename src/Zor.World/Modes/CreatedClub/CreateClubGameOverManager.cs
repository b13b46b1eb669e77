namespace Zor.World;

/// <summary>
/// Watches whether the user's own club still has money. Below zero only credits buy players from other clubs, and after half a year its story
/// ends.
/// </summary>
public sealed class CreateClubGameOverManager
{
    private const int WarningBalance = 0;

    /// <summary>When the club's debt was first noticed; the minimum date while it has none.</summary>
    public DateTime StartDate { get; set; }

    /// <summary>The day by which the club must be out of debt.</summary>
    public DateTime Deadline { get; set; }

    public bool InWarningState { get; set; }

    public int MonthsToImprove { get; set; } = 6;

    /// <summary>Tells a user in debt why no club sells him a player, and by when he has to pay.</summary>
    public string WhyNobodySells => Translation.GetText("transfers-stopped-by-debt", ("Deadline", TimeDateHelpers.FullDate(Deadline)));

    private static Game Game => World.Game.GetInstance();

    public bool CheckWarningBalance() => Game.CurrentManagedClub.Balance < WarningBalance;

    /// <summary>Whether the club is still in debt after the deadline. Only money from the shop saves the career then.</summary>
    public bool IsGameOver() => InWarningState && Game.CurrentDate >= Deadline && CheckWarningBalance();

    /// <summary>Runs at the first hour of each month.</summary>
    public void CheckState()
    {
        if (!Game.IsCreateClubSave)
            return;
        if (!CheckWarningBalance())
        {
            if (InWarningState)
                Reset();
        }
        else if (!InWarningState)
            SetGameOverDeadline();
        else if (IsGameOver())
        {
            GameOver();
            AnalyticsController.LogEvent("gameOver");
        }
        else
            MessageManager.CACFinancialWarning();
    }

    /// <summary>Shows the end of the story again when the user opens a career that is already over.</summary>
    public static void CheckGameOverOnOpen()
    {
        if (Game.IsCareerOver)
            Shell.Current.ShowModal(GameModal.GameOver);
    }

    /// <summary>Money from the shop saves a club whose time is up. Its next debt gets a deadline of its own.</summary>
    public void TakeMoney()
    {
        if (InWarningState && Game.CurrentDate >= Deadline && !CheckWarningBalance())
            Reset();
    }

    /// <summary>The club is out of debt, so the deadline is lifted.</summary>
    public void Reset()
    {
        (InWarningState, StartDate, Deadline) = (false, DateTime.MinValue, DateTime.MinValue);
        MessageManager.CACFinancialLifted();
    }

    private void SetGameOverDeadline()
    {
        (InWarningState, StartDate, Deadline) = (true, Game.CurrentDate, Game.CurrentDate.AddMonths(MonthsToImprove));
        MessageManager.CACFinancialDeadline();
        // The calendar stops for this letter, since a user who misses it would lose his club without knowing why.
        GameLoopController.Instance.PauseGameLoopForResponseMessage(Messages.GetNewestMessage()!.Id);
    }

    private static void GameOver()
    {
        Shell.Current.ShowModal(GameModal.GameOver);
        // The game is saved at the next step: a save in the middle of an hour would lose the rest of that hour's work.
        Game.App.SaveNextContinue = true;
        GameLoopController.Instance.PauseGameLoop(-1);
    }
}
