namespace Zor.World;

/// <summary>A page or dialog that the user sees when the calendar has stopped for him.</summary>
public abstract class ChangeScreenCommand
{
    /// <summary>The number of the page. It also decides the priority: when several pages wait, the most important one is shown.</summary>
    public abstract int ScreenID { get; }

    public abstract void Execute();

    /// <summary>Opens a page. The user continues the match day from there.</summary>
    protected static void Open(int page, object? subject = null)
    {
        GameLoopController.Instance.Page = page;
        Shell.Current.ChangeScreen(page, subject);
    }

    /// <summary>Opens a question about the club over the club's pages, never over those of the user's country.</summary>
    protected static void AskForClub(GameModal question)
    {
        if (Shell.Mode == GameMode.International)
            Open(Constants.CLUB_OVERVIEW_SCREEN);
        Shell.Current.ShowModal(question);
    }
}
