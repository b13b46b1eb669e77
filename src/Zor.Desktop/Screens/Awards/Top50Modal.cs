/*
 * Builds the list of a year's best players from the award table. PopulateModal reads the winners,
 * turns them into RankedPlayer records through Ranked, and fills two places of the dialog: First
 * makes a large button for the leader, and an ItemList of RankedRow shows everybody, the leader
 * included. The button and the rows both lead to Open. Nothing is animated here.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The fifty best players of a year, with a large picture of the first.</summary>
public sealed class Top50Modal : AwardShow
{
    private const int Places = 50;

    /// <summary>Shows last year's list until there is one for this year.</summary>
    public void PopulateModal(AwardType type)
    {
        string season = Game.GetInstance().g_season.SeasonID;
        var awards = SQLiteService.Current.playerAwardTbl;
        // An empty result and null both fail the pattern and lead to the season before. What that
        // season returns is taken as it is, so the list can still be empty.
        var winners = awards.GetSeasonAward(type, season) is { Count: > 0 } now
            ? now
            : awards.GetSeasonAward(type, Season.GetPreviousSeasonID(season));
        // Nothing is sorted here: the ranks follow the order in which the table returns the
        // winners. Fewer than fifty winners give a shorter list.
        List<RankedPlayer> best = [.. winners.Take(Places).Select(Ranked)];
        // Without this way out, best[0] below would throw on an empty list.
        if (best.Count == 0)
        {
            this.Node<Decorator>("BottomPanel/Everybody").Child = new EmptyNote
            {
                Title = Translation.GetText("no-list-yet"),
                Advice = Translation.GetText("no-list-yet-advice"),
            };
            return;
        }
        this.Node<Decorator>("BottomPanel/First").Child = First(best[0]);
        // A player without a club is looked up as club 0 when the list marks the user's own
        // players.
        var list = new ItemList<RankedPlayer, RankedRow>
        {
            Least = Compact ? 44 : 54,
            Roomy = 54,
            IsOwn = player => Game.IsUserClub(player.Player.Club?.Id ?? 0),
            ItemsSource = best,
        };
        list.OnRowPress<RankedPlayer>(player => Open(player.Player));
        this.Node<Decorator>("BottomPanel/Everybody").Child = list;
    }

    /// <summary>
    /// Select counts places from 0, so the first winner gets rank 1. The with expressions make
    /// changed copies and leave the view from PlayerViews as it was. The club is put into the view
    /// and into the face, so that the shirt agrees with the club named beside it. A stored rating
    /// of 0 or less gives way to the player's present one.
    /// </summary>
    private static RankedPlayer Ranked(AwardsContainer winner, int place)
    {
        // No club id above 0 means that he had no club then, and the row calls him a free agent.
        var club = winner.clubid > 0 ? Looks.Club(winner.clubid) : null;
        var player = PlayerViews.Of(Game.playerData(winner.playerid));
        // The list shows each player's club and rating on the day of the award.
        return new RankedPlayer(
            place + 1,
            player with
            {
                Club = club,
                Face = player.Face with { Club = club },
                Rating = winner.rating > 0 ? winner.rating : player.Rating,
            }
        );
    }

    private static void Open(PlayerView player)
    {
        // When this list lies over another dialog, the user has not finished that one, so no page is opened.
        if (ModalController.Instance.numModals == 1)
            Links.Player(player.Id);
    }

    private Button First(RankedPlayer best)
    {
        // The ground takes Fill and all the words take On from the same paint, so that they suit
        // each other; change them together.
        var colours = ClubPaint.Of(best.Player.Club);
        double face = Compact ? 330 : 560;
        var words = new StackPanel
        {
            Margin = new Thickness(Compact ? 16 : 32),
            Children =
            {
                new TextBlock
                {
                    Classes = { "display" },
                    Text = $"#{best.Rank.ToString(AppState.Culture)}",
                    Foreground = colours.On,
                },
                new TextBlock
                {
                    Classes = { Compact ? "title" : "xl", "wrap" },
                    Text = best.Player.FullName,
                    Foreground = colours.On,
                },
                new TextBlock
                {
                    Classes = { "sub" },
                    Text = best.Player.Club?.Name ?? Translation.GetText("free-agent"),
                    Foreground = colours.On,
                },
            },
        };
        // A Panel lays its children over one another in this order: the pitch, the face standing
        // at the bottom, and the words on top.
        var picture = new Panel
        {
            Children =
            {
                new PitchLines
                {
                    Ground = colours.Fill,
                    Upright = true,
                    Stripes = 10,
                    StripeStrength = .05,
                    LineStrength = .26,
                    Box = 0,
                },
                new Picture(best.Player.Face, face)
                {
                    VerticalAlignment = VerticalAlignment.Bottom,
                    HorizontalAlignment = HorizontalAlignment.Center,
                },
                words,
            },
        };
        var button = new Button
        {
            Classes = { "bare" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            Content = new Border
            {
                CornerRadius = new CornerRadius(6),
                ClipToBounds = true,
                Child = picture,
            },
        };
        button.OnPress(() => Open(best.Player));
        return button;
    }
}
