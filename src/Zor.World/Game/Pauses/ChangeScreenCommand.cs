namespace Zor.World;

/// <summary>What the user sees next when the calendar has stopped for him.</summary>
public abstract class ChangeScreenCommand
{
    /// <summary>Decides how much this matters; the greater matter is shown.</summary>
    public abstract int ScreenID { get; }

    public abstract void Execute();

    /// <summary>Opens a page, from which the match day goes on at the next press.</summary>
    protected static void Open(int page, object? subject = null)
    {
        GameLoopController.Instance.Page = page;
        Shell.Current.ChangeScreen(page, subject);
    }

    /// <summary>What is asked about the club is asked above its own pages, never above those of the user's country.</summary>
    protected static void AskForClub(GameModal question)
    {
        if (Shell.Mode == GameMode.International)
            Open(Constants.CLUB_OVERVIEW_SCREEN);
        Shell.Current.ShowModal(question);
    }
}
