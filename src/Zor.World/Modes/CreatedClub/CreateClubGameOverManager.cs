namespace Zor.World;

/// <summary>Watches whether the user's own club still has money. Below zero it may buy nobody, and after half a year its story ends.</summary>
public sealed class CreateClubGameOverManager
{
    private const int WarningBalance = 0;

    /// <summary>The minimum date as long as all is well.</summary>
    public DateTime StartDate { get; set; }

    /// <summary>By then the balance has to be better.</summary>
    public DateTime Deadline { get; set; }

    public bool InWarningState { get; set; }

    public int MonthsToImprove { get; set; } = 6;

    private static Game Game => World.Game.GetInstance();

    public bool CheckWarningBalance() => Game.CurrentManagedClub.Balance < WarningBalance;

    /// <summary>Nothing but a rescue leads on from here.</summary>
    public bool IsGameOver() => InWarningState && Game.CurrentDate >= Deadline && CheckWarningBalance();

    /// <summary>At the first hour of each month.</summary>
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

    /// <summary>The saved career is over too: whoever opens it finds it so.</summary>
    public static void CheckGameOverOnOpen()
    {
        if (Game.IsCareerOver)
            Shell.Current.ShowModal(GameModal.GameOver);
    }

    /// <summary>The club has its money again.</summary>
    public void Reset()
    {
        (InWarningState, StartDate, Deadline) = (false, DateTime.MinValue, DateTime.MinValue);
        MessageManager.CACFinancialLifted();
    }

    private void SetGameOverDeadline()
    {
        (InWarningState, StartDate, Deadline) = (true, Game.CurrentDate, Game.CurrentDate.AddMonths(MonthsToImprove));
        MessageManager.CACFinancialDeadline();
        // Whoever goes on without this letter loses his club and never knew why.
        GameLoopController.Instance.PauseGameLoopForResponseMessage(Messages.GetNewestMessage()!.Id);
    }

    private static void GameOver()
    {
        Shell.Current.ShowModal(GameModal.GameOver);
        // Not in the middle of an hour: what is still to do would be missing after a load.
        Game.App.SaveNextContinue = true;
        GameLoopController.Instance.PauseGameLoop(-1);
    }
}
