using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// The records of the user's time with his team, each on the colours of its club or country. All records that do not exist yet share one
/// card.
/// </summary>
public sealed class RecordsView : Grid
{
    private const int MostInRow = 4;

    private readonly bool compact;

    /// <summary>-1 for countries and 1 for clubs. The window gives countries negative ids, and the profile does not.</summary>
    private readonly int sign;

    private readonly List<Control> cards = [];
    private readonly List<string> missing = [];

    /// <summary>The players who already have a card. On a second one, the badge of their team replaces the face.</summary>
    private readonly HashSet<int> faces = [];

    public RecordsView(ManagedTeamProfile profile, bool compact)
    {
        this.compact = compact;
        sign = profile is ManagedClubProfile ? 1 : -1;
        var (win, loss) = (profile.RecordWinScore, profile.RecordLossScore);
        Match("record-win", win, win[0] < win[1], profile.RecordWinOppositionID);
        Match("record-loss", loss, loss[0] > loss[1], profile.RecordLossOppositionID);
        Team("record-attendance", profile.RecordAttendance.ToString("N0", AppState.Culture), "against-club", profile.RecordAttendanceID);
        if (profile is ManagedClubProfile club)
        {
            Deal("record-signing", club.RecordSigningAmount, club.RecordSigningPlayerID);
            Deal("record-fee-received", club.RecordSigningReceivedAmount, club.RecordSigningReceivedPlayerID);
        }
        else if (Game.GetInstance().CurrentManagedInternationalTeam is { } country)
        {
            Man("record-most-appearances", country.GetPlayerWithHighestStat(StatType.Appearances));
            Man("record-most-goals", country.GetPlayerWithHighestStat(StatType.Goal));
        }
        Run("record-win-streak", profile.HighestWinStreak);
        Run("record-games-unbeaten", profile.HighestUnbeatenStreak);
        if (missing.Count > 0)
            cards.Add(Missing());
        Place();
    }

    /// <summary>Arranges the cards in two rows of equal length. If one is missing, the first card is wider.</summary>
    private void Place()
    {
        int rows = cards.Count > 2 ? 2 : 1,
            columns = Math.Min(MostInRow, (cards.Count + rows - 1) / rows),
            wider = rows * columns - cards.Count;
        ColumnDefinitions = new ColumnDefinitions(string.Join(',', Enumerable.Repeat("*", columns)));
        RowDefinitions = new RowDefinitions(string.Join(',', Enumerable.Repeat("*", rows)));
        ColumnSpacing = RowSpacing = FrameSizes.Of(compact).Gap;
        foreach (var (number, card) in cards.Index())
        {
            int cell = number == 0 ? 0 : number + wider;
            SetColumn(card, cell % columns);
            SetRow(card, cell / columns);
            if (number == 0)
                SetColumnSpan(card, 1 + wider);
            Children.Add(card);
        }
    }

    /// <param name="wasAway">Whether the user's team was away, because the home team's goals always come first.</param>
    private void Match(TextKey title, int[] score, bool wasAway, short opponent) =>
        Team(title, Written.Score(score[0], score[1]), wasAway ? "away-against-club" : "against-club", opponent);

    /// <param name="note">The key of the text that names the opponent.</param>
    private void Team(TextKey title, string value, TextKey note, int opponent)
    {
        if (opponent == 0)
        {
            missing.Add(Translation.GetText(title));
            return;
        }
        var look = Looks.Club(sign * opponent);
        Add(
            title,
            value,
            Translation.GetText(note, ("Club Name", look.Name)),
            look,
            look.Badge,
            button => UI.GetInstance().LinkToClub(button, sign * opponent)
        );
    }

    private void Deal(TextKey title, int amount, int playerID) =>
        // A player who has left football is no longer found, but the amount is still shown.
        Person(
            title,
            playerID == 0 ? null : MonetaryHelpers.GetValueTextPrecise(amount, false),
            Game.GetInstance().g_PlayerData.GetValueOrDefault(playerID)
        );

    private void Man(TextKey title, (PlayerData Player, int Total)? record) =>
        Person(title, record?.Total.ToString(AppState.Culture), record?.Player, playsForCountry: true);

    private void Person(TextKey title, string? value, PlayerData? player, bool playsForCountry = false)
    {
        if (value == null)
            missing.Add(Translation.GetText(title));
        else
            Add(
                title,
                value,
                player?.ShortName ?? "",
                Looks.Own(),
                player == null ? null
                    : faces.Add(player.Id) ? Looks.Player(player, playsForCountry)
                    : Looks.Own().Badge,
                player == null ? null : button => UI.GetInstance().LinkToPlayer(button, player.Id)
            );
    }

    private void Run(TextKey title, int matches)
    {
        if (matches == 0)
            missing.Add(Translation.GetText(title));
        else
            Add(title, matches.ToString(AppState.Culture), Translation.GetText("matches-in-a-row"), Looks.Own(), Looks.Own().Badge, null);
    }

    private void Add(TextKey title, string value, string note, ClubLook ground, PictureRecipe? picture, Action<Button>? link)
    {
        var words = Pose.Column(
            // The commas of large numbers reach below the line.
            compact ? 2 : 12,
            Pose.Label(Translation.GetText(title), compact ? "small" : "bold", "t2"),
            Pose.Label(value, compact ? "title" : "display"),
            Pose.Label(note, compact ? "small" : "bold")
        );
        words.Margin = new Thickness(compact ? 14 : 24, compact ? 8 : 16);
        words[DockPanel.DockProperty] = Dock.Bottom;
        var field = PitchLines.OfCard(ClubPaint.Of(ground));
        field.Upright = false;
        bool isFace = picture is FaceRecipe;
        var card = new Button
        {
            Classes = { "bare", "card" },
            ClipToBounds = true,
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Stretch,
            VerticalContentAlignment = VerticalAlignment.Stretch,
            Padding = new Thickness(0),
            Content = new DockPanel
            {
                Children =
                {
                    words,
                    new Panel
                    {
                        ClipToBounds = true,
                        Children =
                        {
                            field,
                            new Viewbox
                            {
                                Child = new Picture(picture, 200),
                                VerticalAlignment = isFace ? VerticalAlignment.Bottom : VerticalAlignment.Center,
                                // A portrait stands on the lower edge of the picture.
                                Margin = isFace ? new Thickness(0, compact ? 8 : 16, 0, 0) : new Thickness(compact ? 12 : 28),
                            },
                        },
                    },
                },
            },
        };
        AutomationProperties.SetName(card, Translation.GetText(title));
        (card.IsHitTestVisible, card.Focusable) = (link != null, link != null);
        link?.Invoke(card);
        cards.Add(card);
    }

    private Border Missing()
    {
        var lines = Pose.Column(compact ? 4 : 10, Pose.Text(Translation.GetText("no-record-yet"), compact ? "heading" : "title"));
        foreach (string name in missing)
            lines.Children.Add(Pose.Text(name, compact ? "small" : "", "t2", "wrap"));
        lines.VerticalAlignment = VerticalAlignment.Center;
        return new Border
        {
            Classes = { "panel" },
            Padding = new Thickness(compact ? 14 : 24),
            Child = new SnugBlock { Child = lines },
        };
    }
}
