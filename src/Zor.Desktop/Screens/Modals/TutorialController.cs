namespace Zor.Desktop;

/// <summary>Tells the rest of the window when a tutorial opens and closes.</summary>
public static partial class TutorialController
{
    public static event Action? OnTutorialOpen;

    public static event Action? OnTutorialClose;

    public static void TutorialOpen() => OnTutorialOpen?.Invoke();

    public static void TutorialClose() => OnTutorialClose?.Invoke();
}
