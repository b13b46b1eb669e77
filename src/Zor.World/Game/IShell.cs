namespace Zor.World;

/// <summary>What the world asks of the window. Every call may come from any thread.</summary>
public interface IShell
{
    /// <summary>Shows a short message for a moment.</summary>
    void ShowToast(string text, ToastKind kind = ToastKind.News);

    void ShowSaveToast();

    void ShowSaveToastDone();

    void ShowSaveToastFailed();

    /// <summary>Saves the career once what is being done is done, so that nobody waits for it without a word.</summary>
    void SaveCareer();

    /// <summary>Covers the page while something outside the game is waited for.</summary>
    void ShowLoading(string text);

    void HideLoading();

    void CloseAllModals();

    /// <summary>Asks before something that cannot be taken back. The question is gone once it is answered.</summary>
    /// <param name="button">What the button does.</param>
    /// <param name="isDanger">Something ends or is lost, and the button is red.</param>
    void ShowConfirmModal(string title, string text, Action confirmed, string button, bool isDanger = false);

    /// <summary>Opens a club's squad with one player chosen.</summary>
    void ShowSquadModal(short clubId, int playerId);

    /// <summary>Opens a page by the number that rules know it by, with what it is about.</summary>
    void ChangeScreen(int screenId, object? subject = null);

    /// <summary>Lets the user watch his match. Whoever shows it says when he has left it.</summary>
    void ShowMatch(SeController match);

    void ShowModal(GameModal modal, object? subject = null);

    /// <summary>Shows a match day in passing, by its place in the calendar.</summary>
    void ShowMatchdayPanel(int scheduleIndex);

    /// <summary>The clock has moved. It may be called for every hour of a season.</summary>
    void UpdateGameDate();

    /// <summary>A sentence for the time that something takes.</summary>
    void ShowLoadingText(string text);

    /// <param name="progress">From 0 to 1.</param>
    void SetLoadingScreenStatus(string text, float progress);

    /// <summary>Runs an action on the window's thread, after what is already waiting there.</summary>
    void Post(Action action);

    /// <summary>As <see cref="Post"/>, for what changes things that the calendar changes too: it waits until the days stand still.</summary>
    void PostWhenFree(Action action);
}
