namespace Zor.Desktop;

/// <summary>The transfers of the busiest club in the user's league, because his own has hardly any.</summary>
public sealed class ClubTransfersGalleryPage() : CareerPage("Club transfers", Constants.CLUB_TRANSFERS_SCREEN, 231)
{
    protected override object? Subject => Game.CurrentUserClubData!.League.Clubs.MaxBy(Spent)!.ID;

    private static long Spent(Club club) =>
        TransfersController
            .GetInstance()
            .HistoryManager.HistoryForClub(club.ID)
            .Where(move => move.ClubBidFromId == club.ID)
            .Sum(move => (long)move.Amount);
}
