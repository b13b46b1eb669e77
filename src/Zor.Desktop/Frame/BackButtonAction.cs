namespace Zor.Desktop;

/// <summary>What the back key does next: once what the page in front has asked for, otherwise the usual step back.</summary>
public static class BackButtonAction
{
    public static Action? CurAction { get; private set; }

    public static void SetBackBtnFunction(Action action) => CurAction = action;

    public static void ResetBackBtnFunction() => CurAction = null;

    /// <param name="back">The usual step back.</param>
    public static void ButtonPressed(Action back)
    {
        if (CurAction is not { } action)
        {
            back();
            return;
        }
        // Before the action, which may say itself what comes next.
        CurAction = null;
        try
        {
            action();
        }
        catch (Exception fault)
        {
            Debug.LogException(fault);
            back();
        }
    }
}
