using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The best and the worst of the user's time with his team, each with the side or the man it was about.</summary>
public sealed class RecordsView : Grid
{
    private readonly bool compact;

    /// <summary>What turns the numbers of the profile's teams into those of the window, where countries stand below 0.</summary>
    private readonly int sign;

    public RecordsView(ManagedTeamProfile profile, bool compact)
    {
        this.compact = compact;
        sign = profile is ManagedClubProfile ? 1 : -1;
        ColumnDefinitions = new ColumnDefinitions("*,*,*,*,*,*");
        RowDefinitions = new RowDefinitions("6*,5*,3*");
        ColumnSpacing = RowSpacing = FrameSizes.Of(compact).Gap;
        var (win, loss) = (profile.RecordWinScore, profile.RecordLossScore);
        Match("record-win", win, win[0] < win[1], profile.RecordWinOppositionID, 0);
        Match("record-loss", loss, loss[0] > loss[1], profile.RecordLossOppositionID, 2);
        bool hasCrowd = profile.RecordAttendanceID != 0;
        Add(
            "record-attendance",
            hasCrowd ? profile.RecordAttendance.ToString("N0", AppState.Culture) : null,
            hasCrowd ? Versus(profile.RecordAttendanceID) : "",
            BadgeOf(profile.RecordAttendanceID),
            0,
            4,
            2,
            button => UI.GetInstance().LinkToClub(button, sign * profile.RecordAttendanceID)
        );
        if (profile is ManagedClubProfile club)
        {
            Deal("record-signing", club.RecordSigningAmount, club.RecordSigningPlayerID, 0);
            Deal("record-fee-received", club.RecordSigningReceivedAmount, club.RecordSigningReceivedPlayerID, 3);
        }
        else if (Game.GetInstance().CurrentManagedInternationalTeam is { } country)
        {
            Man("record-most-appearances", country.GetPlayerWithHighestStat(StatType.Appearances), 0);
            Man("record-most-goals", country.GetPlayerWithHighestStat(StatType.Goal), 3);
        }
        Run("record-win-streak", profile.HighestWinStreak, 0);
        Run("record-games-unbeaten", profile.HighestUnbeatenStreak, 3);
    }

    private PictureRecipe? BadgeOf(int team) => team == 0 ? null : Looks.Club(sign * team).Badge;

    private string Versus(int team) => Translation.GetText("against-club", ("Club Name", Looks.Club(sign * team).Name));

    /// <param name="wasAway">The hosts' goals stand first, whoever they were.</param>
    private void Match(TextKey title, int[] score, bool wasAway, short opponent, int column) =>
        Add(
            title,
            opponent == 0 ? null : $"{score[0]}–{score[1]}",
            opponent == 0 ? ""
                : wasAway ? Translation.GetText("away-against-club", ("Club Name", Looks.Club(sign * opponent).Name))
                : Versus(opponent),
            BadgeOf(opponent),
            0,
            column,
            2,
            button => UI.GetInstance().LinkToClub(button, sign * opponent)
        );

    private void Deal(TextKey title, int amount, int playerID, int column) =>
        // Who has left football is not found any more; the amount stays.
        Person(
            title,
            playerID == 0 ? null : MonetaryHelpers.GetValueText(amount, false),
            Game.GetInstance().g_PlayerData.GetValueOrDefault(playerID),
            column
        );

    private void Man(TextKey title, (PlayerData Player, int Total)? record, int column) =>
        Person(title, record?.Total.ToString(AppState.Culture), record?.Player, column, playsForCountry: true);

    private void Person(TextKey title, string? value, PlayerData? player, int column, bool playsForCountry = false) =>
        Add(
            title,
            value,
            player?.ShortName ?? "",
            player == null ? null : Looks.Player(player, playsForCountry),
            1,
            column,
            3,
            player == null ? null : button => UI.GetInstance().LinkToPlayer(button, player.Id)
        );

    private void Run(TextKey title, int matches, int column) =>
        Add(title, matches.ToString(AppState.Culture), Translation.GetText("matches-in-a-row"), Looks.Own().Badge, 2, column, 3, null);

    private void Add(
        TextKey title,
        string? value,
        string note,
        PictureRecipe? picture,
        int row,
        int column,
        int columns,
        Action<Button>? link
    )
    {
        bool isLow = row == 2;
        var words = new StackPanel
        {
            Spacing =
                compact ? 2
                : isLow ? 4
                : 12,
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new TextBlock { Classes = { compact ? "small" : "sub", "t2", "name" }, Text = Translation.GetText(title) },
                new TextBlock
                {
                    Classes =
                    {
                        value == null ? "heading"
                        : compact || isLow ? "title"
                        : "display",
                        value == null ? "t3" : "name",
                    },
                    Text = value ?? Translation.GetText("no-record-yet"),
                },
                new TextBlock
                {
                    Classes = { compact ? "small" : "sub", "name" },
                    Text = note,
                    IsVisible = note != "",
                },
            },
        };
        var image = new Picture
        {
            Recipe = picture,
            Width = isLow
                ? compact
                    ? 48
                    : 80
                : compact
                    ? 92
                    : 176,
            VerticalAlignment = VerticalAlignment.Stretch,
            [DockPanel.DockProperty] = Dock.Right,
        };
        var card = new Button
        {
            Classes = { "bare", "card" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            Padding = new Thickness(compact ? 14 : 28, compact ? 8 : 16),
            Content = new DockPanel { HorizontalSpacing = 12, Children = { image, words } },
            [RowProperty] = row,
            [ColumnProperty] = column,
            [ColumnSpanProperty] = columns,
        };
        AutomationProperties.SetName(card, Translation.GetText(title));
        (card.IsHitTestVisible, card.Focusable) = (link != null && value != null, link != null && value != null);
        if (value != null)
            link?.Invoke(card);
        Children.Add(card);
    }
}
