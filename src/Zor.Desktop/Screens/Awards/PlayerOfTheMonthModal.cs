/*
 * Runs a prize ceremony in two steps on one dialog. PopulateModal keeps the prize and the winner's
 * id, lays out the nominees' cards and plays their entrance; it has to run before OnNext, which
 * reads both fields. OnNext is reached from the corner button and, through AwardShow, from a press
 * beside the buttons while nothing moves: the first call swaps the nominees for the winner and his
 * trophy, the next one closes the dialog. Both entrances go through Play, so a press beside the
 * buttons while one is running jumps to its end.
 */
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The nominees for a prize, and once the envelope is open the winner with his trophy.</summary>
public sealed class PlayerOfTheMonthModal : AwardShow
{
    private const double Entrance = .9,
        Reveal = 1.3;

    private int winnerID;
    private AwardType award;
    /// <summary>
    /// Once set it is not taken back, so the reveal happens one time for each dialog.
    /// </summary>
    private bool isRevealed;

    /// <summary>
    /// Each read makes a new transform. The nominees and the winner both use it, so their cards
    /// have the same size; null leaves them unscaled in a small window.
    /// </summary>
    private ScaleTransform? CardSize => Compact ? null : new ScaleTransform(1.35, 1.35);

    public void PopulateModal(AwardType type, IReadOnlyList<int> nominations, int winner)
    {
        (award, winnerID) = (type, winner);
        var row = this.Node<LayoutTransformControl>("BottomPanel/Nominees");
        var places = (StackPanel)row.Child!;
        places.Spacing = Compact ? 16 : 32;
        row.LayoutTransform = CardSize;
        // In alphabetical order: the list begins with the winner, which would give him away.
        foreach (var player in nominations.Select(Game.playerData).OrderBy(player => player.Surname, StringComparer.Ordinal))
            PlayerCard.CreatePlayerCard(
                places,
                PlayerViews.Of(player),
                null,
                PlayerCardType.Standard,
                disableButton: true,
                doNotDestroyCard: true
            );
        this.Node<TextBlock>("TopPanel/Note").Text = Translation.GetText("nominees");
        var button = this.Node<CornerButton>("RevealBtn");
        button.Next = Translation.GetText("open-envelope");
        button.OnPress(OnNext);
        Play(
            Entrance,
            part =>
            {
                foreach (var (place, card) in places.Children.Index())
                {
                    // The cards come one after another. With four cards at part .5, the product is
                    // 2, so the cards 0 and 1 are fully in and 2 and 3 still hidden; at part 1 the
                    // last one gets 4 - 3 = 1.
                    double own = Math.Clamp(part * places.Children.Count - place, 0, 1);
                    (card.OpacityMask, card.RenderTransform) = (Paint.Faint(own), new TranslateTransform(0, 48 * (1 - own)));
                }
            }
        );
    }

    /// <summary>Opens the envelope, and then closes the show.</summary>
    protected override void OnNext()
    {
        if (isRevealed)
        {
            ModalController.Instance.CloseModal();
            return;
        }
        isRevealed = true;
        var player = Game.playerData(winnerID);
        this.Node("BottomPanel/Nominees").IsVisible = false;
        this.Node<TextBlock>("TopPanel/Note").Text = Translation.GetText("and-the-winner-is");
        this.Node<CornerButton>("RevealBtn").Next = "";

        var stand = this.Node<StackPanel>("BottomPanel/Winner");
        stand.IsVisible = true;
        stand.Spacing = Compact ? 40 : 96;
        var trophy = this.Node<Picture>("BottomPanel/Winner/Trophy");
        trophy.Width = trophy.Height = Compact ? 400 : 620;
        trophy.Recipe = TrophyOf(award);
        var place = this.Node<LayoutTransformControl>("BottomPanel/Winner/Place");
        var card = PlayerCard.CreatePlayerCard((Panel)place.Child!, PlayerViews.Of(player), null, PlayerCardType.Gold);
        place.LayoutTransform = CardSize;
        AudioController.Instance.PlayRewardsSound();
        Play(
            Reveal,
            part =>
            {
                // The trophy grows during the whole animation, but the card waits for the second
                // half: at part .5 this is 0, at .75 it is .5 and the card is still 32 to the
                // right.
                double second = Math.Clamp(2 * part - 1, 0, 1);
                trophy.RenderTransform = new ScaleTransform(.4 + .6 * part, .4 + .6 * part);
                (card.OpacityMask, card.RenderTransform) = (Paint.Faint(second), new TranslateTransform(64 * (1 - second), 0));
            }
        );
    }

    /// <summary>The trophy is a ball for the best player of the world, and a star for all other prizes.</summary>
    private static TrophyRecipe TrophyOf(AwardType type) =>
        new(TrophyKind.International, type is AwardType.WorldPlayerYear or AwardType.WorldGKYear ? 15 : 18);
}
