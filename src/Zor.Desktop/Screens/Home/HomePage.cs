using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Where the user sees what comes next at his club.</summary>
[Screen(Constants.CLUB_OVERVIEW_SCREEN)]
public sealed class HomePage : GamePage
{
    protected override Control Draw(bool compact)
    {
        short club = Game.GetCurrentUserClubID();
        if (FixtureListHelpers.GetNextFixtureForTeam(club, GameMode.Club) is not { fixture: var next })
            return new EmptyNote { Title = Translation.GetText("no-upcoming-fix") };
        var words = new TextBlock { Classes = { "xl" }, Text = TimeDateHelpers.FormatTimeOnly(next.Time) };
        return new Border { Classes = { "panel" }, Height = 344, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Top, Child = new MatchUp(Looks.Club(next.HomeTeamID), Looks.Club(next.AwayTeamID), words) };
    }
}
