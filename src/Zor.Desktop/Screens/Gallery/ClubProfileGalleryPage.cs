namespace Zor.Desktop;

/// <summary>The club that the user meets next.</summary>
public sealed class ClubProfileGalleryPage() : CareerPage("Another club", Constants.UNMANAGED_OVERVIEW_SCREEN, 215)
{
    protected override object? Subject =>
        FixtureListHelpers
            .GetNextFixtureForTeam(Game.GetCurrentUserClubID(), GameMode.Club)
            ?.fixture.OpponentId(Game.GetCurrentUserClubID());
}
