using Avalonia.Controls;
using Avalonia.Headless.XUnit;

namespace Zor.Desktop.Tests;

public sealed class CareerTests : IDisposable
{
    private readonly CareerWindow window = new();

    public void Dispose() => window.Dispose();

    [AvaloniaFact]
    public void ContinueLeadsFromTheFirstDayThroughTheFirstMatch()
    {
        var hub = CareerWindow.Begin();
        var game = Game.GetInstance();
        var first = FixtureListHelpers.GetNextFixtureForTeam(game.CurrentManagedClubId, GameMode.Club)!.fixture;

        List<int> seen = [];
        bool hasStayedAtHome = false;
        for (int presses = 0; presses < 60 && !(first.IsPlayed && hub.g_currentscreen == Constants.CLUB_OVERVIEW_SCREEN); presses++)
        {
            if (hub.g_currentscreen == Constants.TACTICS_SCREEN)
                game.CurrentManagedClub.PickTeam(first);
            if (hub.g_currentscreen == Constants.MATCH_SCREEN)
                hub.Frame.Node<Button>("SkipToEnd").Press();
            var press = hub.ContinueButtonClick();
            while (!press.IsCompleted || hub.IsBusy)
                window.Test.Settle();
            window.Test.Settle();
            // After the first friendly come the invitations.
            if (window.Test.Stage.ModalController.FindModal("PreSeasonCompModal") is { } invitations)
            {
                invitations.Node<Button>("BottomPanel/SkipBtn").Press();
                window.Test.Settle();
                hasStayedAtHome = true;
            }
            if (seen.LastOrDefault() != hub.g_currentscreen)
                seen.Add(hub.g_currentscreen);
        }

        Assert.True(first.IsPlayed);
        Assert.True(hasStayedAtHome);
        // Somebody may want to talk to the user in between.
        Assert.Equal("4 19 14 34 209 35 19 4", string.Join(' ', seen.Where(screen => screen != Constants.INBOX_SCREEN)));
    }
}
