using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Before his match the user can strengthen three of his starters for it. Then the match day goes on.</summary>
public class MatchdayBoostModal : Border
{
    /// <summary>In seconds: before the ratings rise, for one card to turn, and after the last boost.</summary>
    private const double Pause = 1.25,
        Turn = .4,
        Farewell = 3;

    /// <summary>When each card is turned over.</summary>
    private static readonly double[] Reveals = [0, .6, 1.3];

    private static readonly ModalRow Row = new("Modals/PlayerBoostModal", "boost-before-match")
    {
        ClosesByPressBeside = false,
        ClosesByEscape = false,
    };

    private readonly TextBlock balance = new TextBlock { Classes = { "bold" }, VerticalAlignment = VerticalAlignment.Center }.Id("Boosts");
    private readonly List<Button> offers = [];

    public static void Open(MatchdayBoost boost)
    {
        boost.ReshowBoost = false;
        var modal = ModalController.Instance.Show<MatchdayBoostModal>(Row);
        modal.Node<Button>("TopPanel/CloseBtn").OnPress(ContinueFromModal);
        modal.DrawPlayers(boost);
    }

    private static void ContinueFromModal()
    {
        ModalController.Instance.CloseModal();
        if (UI.Current is { } hub)
            _ = Core.Background.Watch(hub.ContinueButtonClick());
    }

    private void DrawPlayers(MatchdayBoost boost)
    {
        var cards = new Grid { ColumnDefinitions = new ColumnDefinitions("*,*,*"), ColumnSpacing = 16 };
        for (int option = 0; option < MatchdayBoost.NUM_PLAYER_OPTIONS; option++)
        {
            var card = Card(boost, option);
            Grid.SetColumn(card, option);
            cards.Children.Add(card);
        }
        var next = new Button
        {
            Classes = { "primary", "large" },
            Content = Translation.GetText("on-to-match"),
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("ConfirmBtn");
        next.OnPress(ContinueFromModal);
        this.Node<Panel>("BottomPanel")
            .Children.Add(
                Pose.Column(
                    20,
                    Pose.Text(Translation.GetText("boost-before-match-text"), "t2", "wrap"),
                    cards,
                    new DockPanel { Children = { next, balance } }
                )
            );
        next.Focus();
        Refresh();
    }

    private StackPanel Card(MatchdayBoost boost, int option)
    {
        var player = PlayerViews.Of(Game.playerData(boost.GetBoostPlayerOptions()[option]));
        var portrait = new PlayerPortrait
        {
            Width = double.NaN,
            Height = 232,
            FaceSize = 208,
        };
        portrait.Show(UI.IsClubMode ? player : player.InColoursOf(Looks.Own()));
        if (!Motion.Less)
            TurnOver(portrait, Reveals[option]);
        var rating = new RatingHexagon(player.Rating, 48);
        Routines.Current.After(Pause, () => rating.CountTo(boost.GetBoostPlayerNewRatings()[option]), rating);
        var offer = new Button { HorizontalAlignment = HorizontalAlignment.Stretch }.Id($"ButtonBoost{option}");
        var foot = new Panel { Children = { offer } };
        offer.OnPress(() =>
        {
            if (MatchdayBoost.IsFree)
                boost.TakeFreeBoost(option, Boosted);
            else
                boost.BoostButtonClicked(option, MatchdayBoost.Cost, Boosted);
        });
        offers.Add(offer);
        var gain = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 12,
            HorizontalAlignment = HorizontalAlignment.Center,
            Children =
            {
                rating,
                new TextBlock
                {
                    Classes = { "heading", "pos" },
                    Text = "+" + Written.Percent(boost.GetBoostPlayerAmounts()[option]),
                    VerticalAlignment = VerticalAlignment.Center,
                },
            },
        };
        // Who comes back with more boosts has had some of the three before.
        if (boost.GetSelectedPreMatchBoostAmount(player.Id) > 0)
            Complete();
        return Pose.Column(12, portrait, gain, foot);

        void Boosted()
        {
            AudioController.Instance.PlayPlayerBoostSound();
            Complete();
            Refresh();
            if (offers.Count == 0)
                Routines.Current.After(Farewell, ContinueFromModal, this);
        }

        void Complete()
        {
            offers.Remove(offer);
            foot.Children.Clear();
            foot.Children.Add(
                new TextBlock
                {
                    Classes = { "bold", "pos" },
                    Height = 40,
                    Padding = new Thickness(0, 10, 0, 0),
                    HorizontalAlignment = HorizontalAlignment.Center,
                    Text = Translation.GetText("boosted"),
                }.Id("Completed")
            );
        }
    }

    /// <summary>A card that nobody has seen yet opens from its edge.</summary>
    private void TurnOver(PlayerPortrait card, double wait)
    {
        var turn = new ScaleTransform(0, 1);
        card.RenderTransform = turn;
        Routines.Current.After(
            wait,
            () =>
            {
                AudioController.Instance.PlayScreenSwipe();
                Routines.Current.Animate(Turn, Easing.In, part => turn.ScaleX = part, this);
            },
            this
        );
    }

    private static Control Price() =>
        Pose.Row(
            6,
            new TextBlock
            {
                Text = Translation.GetText("boost-for", ("Number", $"{MatchdayBoost.Cost}")),
                VerticalAlignment = VerticalAlignment.Center,
            },
            new GameIcon
            {
                Icon = "Flash",
                Size = 16,
                Foreground = Paint.Gold,
                VerticalAlignment = VerticalAlignment.Center,
            }
        );

    private void Refresh()
    {
        balance.Text = MatchdayBoost.IsFree ? Translation.GetText("one-boost-free") : BoostLook.Owned;
        foreach (var offer in offers)
        {
            offer.IsEnabled = MatchdayBoost.CanBeOffered;
            offer.Content = MatchdayBoost.IsFree ? Translation.GetText("boost-free-today") : Price();
        }
    }
}
