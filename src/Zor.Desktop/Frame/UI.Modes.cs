namespace Zor.Desktop;

/// <remarks>The user's club and his national team take turns in the window.</remarks>
public sealed partial class UI
{
    public event Action<GameMode>? OnGameModeSwitched;

    public static bool IsClubMode => Shell.Mode == GameMode.Club;

    public void SwitchMode(GameMode mode)
    {
        if (Shell.Mode == mode)
            return;
        Shell.Mode = mode;
        OnGameModeSwitched?.Invoke(mode);
        ChangeScreen(HomeScreen, forceRedraw: true);
    }

    public void ToggleMode() => SwitchMode(IsClubMode ? GameMode.International : GameMode.Club);
}
