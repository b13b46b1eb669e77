namespace Zor.Desktop;

/// <remarks>The user's club and his national team take turns in the window.</remarks>
public sealed partial class UI
{
    public event Action<GameMode>? OnGameModeSwitched;

    private static readonly Constants.ScreenGroup[] OfClub =
    [
        Constants.ScreenGroup.Home,
        Constants.ScreenGroup.Squad,
        Constants.ScreenGroup.Manager,
        Constants.ScreenGroup.YouthAcademy,
        Constants.ScreenGroup.Scouting,
        Constants.ScreenGroup.Training,
        Constants.ScreenGroup.ClubZone,
    ];

    /// <summary>The team that the window showed before it turned to the other by itself; null once the user has chosen one.</summary>
    private GameMode? interrupted;

    public static bool IsClubMode => Shell.Mode == GameMode.Club;

    public void SwitchMode(GameMode mode)
    {
        interrupted = null;
        if (Shell.Mode == mode)
            return;
        Shell.Mode = mode;
        OnGameModeSwitched?.Invoke(mode);
        ChangeScreen(HomeScreen, forceRedraw: true);
    }

    /// <summary>Opens a page that the user has not asked for. If it is his other team's, he is back with this one when he goes on.</summary>
    public void Interrupt(int screenID, object? opts = null)
    {
        interrupted ??= Shell.Mode;
        ChangeScreen(screenID, opts, forceRedraw: true);
    }

    /// <summary>Shows the team that the user has chosen again, once the match is over for which the window has turned to the other.</summary>
    private void ComeBack()
    {
        var game = Game.GetInstance();
        if (
            interrupted is not { } mode
            || game.Matchday.FlowPosition is not (FlowPosition.Off or FlowPosition.Finish)
            || (IsClubMode ? game.ClubHasUnplayedMatchOnDate() : game.InternationalHasUnplayedMatchOnDate()) != null
        )
            return;
        // Whoever was called to his country stays there for as long as its matches come first.
        if (mode == GameMode.Club && !IsClubMode && IsCountryNext)
            return;
        if (mode == GameMode.Club || IsCountryNext)
            SwitchMode(mode);
        interrupted = null;
    }

    /// <summary>Whether the country has something to do before the club plays, or waits to hear whether it has. Else nobody looks for himself there.</summary>
    private static bool IsCountryNext =>
        Game.CurrentUserManagedAssociation is { } country
        && (country.RequiresSquadSelection || country.Data!.MayStillGoOut || country.Data.NextFixure?.Time == NextOwnMatch);

    /// <summary>Whoever opens his career is with the team that needs him next.</summary>
    public static int FirstScreen =>
        Game.CurrentUserClub != null && IsCountryNext ? Constants.INTERNATIONAL_OVERVIEW_SCREEN : Constants.CLUB_OVERVIEW_SCREEN;

    private static DateTime NextOwnMatch => Game.GetInstance().g_season.Schedule.UnplayedScheduleDateForCustomer;

    /// <summary>A page that belongs to one of the two teams brings its team to the front. What the user has learned belongs to himself.</summary>
    private void FollowMode(int screenID)
    {
        if (screenID == Constants.MANAGER_SCREEN)
            return;
        var (isGrouped, group) = Constants.GetScreenGroup(screenID);
        var mode =
            isGrouped && OfClub.Contains(group) || screenID is Constants.END_OF_SEASON_SCREEN or Constants.CUP_DRAW_SCREEN ? GameMode.Club
            : isGrouped && group == Constants.ScreenGroup.InternationalHome
            || screenID is Constants.INTERNATIONAL_INBOX_SCREEN or Constants.INTERNATIONAL_MANAGER_SCREEN
                ? GameMode.International
            : Shell.Mode;
        if (mode == Shell.Mode || mode == GameMode.International && !Game.GetInstance().ManagesInternationalTeam)
            return;
        Shell.Mode = mode;
        OnGameModeSwitched?.Invoke(mode);
    }

    /// <summary>The user asks for his other team, and need not be told.</summary>
    public void ToggleMode()
    {
        SwitchMode(IsClubMode ? GameMode.International : GameMode.Club);
        Frame.EndNotices();
    }
}
