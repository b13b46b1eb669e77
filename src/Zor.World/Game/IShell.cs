namespace Zor.World;

/// <summary>What the rules of the world can ask the window to do. Every call may come from any thread.</summary>
public interface IShell
{
    /// <summary>Shows a short message for a moment.</summary>
    void ShowToast(string text, ToastKind kind = ToastKind.News);

    void ShowSaveToast();

    void ShowSaveToastDone();

    void ShowSaveToastFailed();

    /// <summary>Saves the career as soon as the running work is done, and shows that it is being saved.</summary>
    void SaveCareer();

    /// <summary>Covers the page while the game waits for something outside it.</summary>
    void ShowLoading(string text);

    void HideLoading();

    void CloseAllModals();

    /// <summary>Asks the user to confirm something that cannot be undone. The question closes with his answer.</summary>
    /// <param name="button">The text of the button that confirms.</param>
    /// <param name="isDanger">Whether something ends or is lost. The button is red then.</param>
    void ShowConfirmModal(string title, string text, Action confirmed, string button, bool isDanger = false);

    /// <summary>Opens a club's squad with one player chosen.</summary>
    void ShowSquadModal(short clubId, int playerId);

    /// <summary>Opens a page by its number. The subject is the player, club or other record that the page shows.</summary>
    void ChangeScreen(int screenId, object? subject = null);

    /// <summary>Lets the user watch his match. The page that shows the match reports when he has left it.</summary>
    void ShowMatch(SeController match);

    void ShowModal(GameModal modal, object? subject = null);

    /// <summary>Shows the matches of one hour for a moment, by their place in the calendar.</summary>
    void ShowMatchdayPanel(int scheduleIndex);

    /// <summary>Called when the clock has moved, possibly for every hour of a season.</summary>
    void UpdateGameDate();

    /// <summary>Shows a sentence while the user waits.</summary>
    void ShowLoadingText(string text);

    /// <param name="progress">From 0 to 1.</param>
    void SetLoadingScreenStatus(string text, float progress);

    /// <summary>Runs an action on the window's thread, after what is already waiting there.</summary>
    void Post(Action action);

    /// <summary>
    /// As <see cref="Post"/>, but waits until the calendar stands still. For actions that change what the calendar changes too.
    /// </summary>
    void PostWhenFree(Action action);
}
