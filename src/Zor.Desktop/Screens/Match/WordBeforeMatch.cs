using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Three of the user's starters. He can encourage one before kick-off, which makes that player stronger for the match.</summary>
public sealed class WordBeforeMatch : Border
{
    /// <summary>The seconds before the ratings rise, and those that it takes to turn one face.</summary>
    private const double Pause = 1.25,
        Turn = .3;

    /// <summary>When each of the three faces turns to the user, in seconds.</summary>
    private static readonly double[] reveals = [0, .3, .6];

    /// <summary>The last offer that has been shown with its animation, so that this happens only once.</summary>
    private static readonly WeakReference<MatchdayBoost?> Seen = new(null);

    private readonly MatchdayBoost offer;
    private readonly bool compact,
        isNew;
    private readonly Action boosted;

    /// <param name="boosted">Called when the user has made a player stronger.</param>
    public WordBeforeMatch(MatchdayBoost offer, bool compact, Action boosted)
    {
        (this.offer, this.compact, this.boosted) = (offer, compact, boosted);
        isNew = !Motion.Less && !(Seen.TryGetTarget(out var seen) && seen == offer);
        Seen.SetTarget(offer);
        Classes.Add("panel");
        Padding = new Thickness(compact ? 12 : 16, compact ? 8 : 12, compact ? 12 : 16, compact ? 10 : 16);
        var owned = Pose.Label(MatchdayBoost.IsFree ? Translation.GetText("one-boost-free") : BoostLook.Owned, "small", "t2");
        DockPanel.SetDock(owned, Dock.Right);
        var title = Pose.Label(Translation.GetText("boost-before-match"), "panelTitle");
        var lines = Pose.Column(compact ? 4 : 10, new DockPanel { HorizontalSpacing = 8, Children = { owned, title } });
        if (!compact)
            lines.Children.Add(Pose.Text(Translation.GetText("boost-before-match-text"), "small", "t2", "wrap"));
        lines.Children.AddRange(Enumerable.Range(0, MatchdayBoost.NUM_PLAYER_OPTIONS).Select(Man));
        Child = lines;
    }

    private DockPanel Man(int option)
    {
        var player = Game.playerData(offer.GetBoostPlayerOptions()[option]);
        int after = offer.GetBoostPlayerNewRatings()[option];
        double size = compact ? 26 : 32;
        bool isBoosted = offer.GetSelectedPreMatchBoostAmount(player.Id) > 0;
        var rising = new RatingHexagon(isNew ? player.DisplayRating : after, size);
        var gain = Pose.Row(
            4,
            new GameIcon
            {
                Icon = "ChevronRight",
                Size = 16,
                Foreground = Paint.T3,
                VerticalAlignment = VerticalAlignment.Center,
            },
            rising
        );
        // Until the rating rises it is hidden, because it would seem as if nothing changed.
        if (isNew)
        {
            gain.Opacity = 0;
            Routines.Current.After(
                Pause,
                () =>
                {
                    gain.Opacity = 1;
                    rising.CountTo(after);
                },
                gain
            );
        }
        var figures = Pose.Row(4, new RatingHexagon(player.DisplayRating, size), gain);
        Control end = isBoosted
            ? new GameIcon
            {
                Icon = "CheckCircle",
                Size = 20,
                Foreground = Paint.Pos,
                HorizontalAlignment = HorizontalAlignment.Center,
                VerticalAlignment = VerticalAlignment.Center,
            }.Id("Completed")
            : Offer(player, option);
        if (isBoosted)
            ToolTip.SetTip(end, Translation.GetText("boosted"));
        end.Width = 76;
        DockPanel.SetDock(end, Dock.Right);
        DockPanel.SetDock(figures, Dock.Right);
        var face = new Picture(Looks.Player(player, !UI.IsClubMode), compact ? 28 : 36);
        DockPanel.SetDock(face, Dock.Left);
        if (isNew)
            TurnOver(face, reveals[option]);
        return new DockPanel
        {
            Height = compact ? 32 : 40,
            HorizontalSpacing = compact ? 6 : 10,
            Children = { face, end, figures, Pose.Label(player.GetSurname(true), "bold") },
        };
    }

    private static void TurnOver(Picture face, double wait)
    {
        var turn = new ScaleTransform(0, 1);
        face.RenderTransform = turn;
        Routines.Current.After(
            wait,
            () =>
            {
                AudioController.Instance.PlayScreenSwipe();
                Routines.Current.Animate(Turn, Easing.In, part => turn.ScaleX = part, face);
            },
            face
        );
    }

    private Button Offer(PlayerData player, int option)
    {
        bool isFree = MatchdayBoost.IsFree;
        string meaning = isFree
            ? Translation.GetText("boost-free-today")
            : Translation.GetText("boost-for", ("Number", $"{MatchdayBoost.Cost}"));
        var button = new Button
        {
            Classes = { "small" },
            Padding = new Thickness(4, 0),
            HorizontalContentAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
            IsEnabled = MatchdayBoost.CanBeOffered,
            Content = isFree
                ? Pose.Label(Translation.GetText("boost-free"))
                : Pose.Row(
                    4,
                    Pose.Label(MatchdayBoost.Cost.ToString(AppState.Culture)),
                    new GameIcon
                    {
                        Icon = "Flash",
                        Size = 16,
                        Foreground = Paint.Gold,
                        VerticalAlignment = VerticalAlignment.Center,
                    }
                ),
        }.Id($"ButtonBoost{option}");
        ToolTip.SetTip(button, meaning);
        AutomationProperties.SetName(button, Written.Named(player.ShortName, meaning));
        button.OnPress(() =>
        {
            if (isFree)
                offer.TakeFreeBoost(option, Boosted);
            else
                offer.BoostButtonClicked(option, MatchdayBoost.Cost, Boosted);
        });
        return button;
    }

    private void Boosted()
    {
        AudioController.Instance.PlayPlayerBoostSound();
        boosted();
    }
}
