namespace Zor.Desktop;

/// <summary>Tells the rest of the window when a tutorial opens and closes.</summary>
[Pending("The tutorials of the screens; only their opening and closing is told.")]
public static class TutorialController
{
    public static event Action? OnTutorialOpen;

    public static event Action? OnTutorialClose;

    public static void TutorialOpen() => OnTutorialOpen?.Invoke();

    public static void TutorialClose() => OnTutorialClose?.Invoke();
}
