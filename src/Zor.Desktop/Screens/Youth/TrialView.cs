namespace Zor.Desktop;

/// <summary>A boy of the academy as its tables show him.</summary>
/// <param name="Player">The player. While he is on trial, his rating is not known.</param>
/// <param name="Prediction">What the academy believes of him.</param>
/// <param name="Chemistry">How he would fit in with the club.</param>
public sealed record TrialView(PlayerView Player, YouthPredictedRatings Prediction, RGYBCompatibility Chemistry)
{
    public static TrialView Of(PlayerData player, YouthPredictedRatings prediction)
    {
        var club = Game.CurrentUserClubData!;
        var look = Looks.Club(club.ID);
        bool isOnTrial = YouthManager.IsTemporaryPlayerId(player.Id);
        var view = isOnTrial
            ? PlayerViews.Of(player) with
            {
                Rating = 0,
                Club = look,
                Face = Looks.Player(player) with { Club = look },
            }
            : PlayerViews.OfSquad(player);
        return new TrialView(view, prediction, RGYBCodeHelpers.GetCodeCompatibility(player.RGYBCode, club.RGYBCode));
    }
}
