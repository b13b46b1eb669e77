/*
 * Combines a header, a day slider and a grid of panels into one picture of a player on one day.
 * Show looks the player up, draws both career curves and sets the slider's range; the slider's
 * Chosen event then calls ShowDay, which makes a forecast for the day and refreshes the header and
 * the panels. GoTo takes the same way through the slider, so the slider and the figures move
 * together. The player field is shared state: Show must set it before the slider reports a day.
 */
using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A player on any day of his career: what he can do, what he is worth, and the two curves behind it. Looking changes nothing in the world.</summary>
public sealed class PlayerOutlook : DockPanel
{
    private readonly bool compact;
    private readonly PlayerHead head;
    private readonly DayBar day = new();
    private readonly AttributeBoard attributes;
    private readonly AbilityBars abilities = new();
    private readonly TitleValueList contract;
    private readonly CareerGraph rating,
        value;
    /// <summary>
    /// Holds either the panels or the note for an unknown ID, never both.
    /// </summary>
    private readonly Panel body = new();
    private readonly Grid panels;
    /// <summary>
    /// An empty player keeps the field non-null until Show finds a real one.
    /// </summary>
    private PlayerData player = new();

    public PlayerOutlook(bool compact)
    {
        this.compact = compact;
        double gap = compact ? 12 : 16;
        head = new PlayerHead(compact);
        attributes = new AttributeBoard(compact);
        contract = new TitleValueList { RowHeight = compact ? 30 : 44 };
        rating = new CareerGraph("Rating", number => number.ToString("0", AppState.Culture));
        value = new CareerGraph("Value", number => MonetaryHelpers.GetValueText(number, true), Paint.Gold);
        panels = new Grid
        {
            Margin = new Thickness(compact ? 16 : 24, gap),
            ColumnSpacing = gap,
            RowSpacing = gap,
            ColumnDefinitions = new ColumnDefinitions(compact ? "400,*,330" : "500,*,390"),
            RowDefinitions = new RowDefinitions("*,*"),
        };
        // Attributes spans both rows of the first column; the other two columns hold two panels
        // each.
        Put(Panel("Attributes", attributes), 0, 0, 2);
        Put(new Border { Classes = { "panel", "padded" }, Child = rating }, 1, 0);
        Put(new Border { Classes = { "panel", "padded" }, Child = value }, 1, 1);
        Put(Panel("Ability", abilities), 2, 0);
        Put(Panel("Contract", contract), 2, 1);
        SetDock(head, Dock.Top);
        SetDock(day, Dock.Top);
        Children.Add(head);
        Children.Add(day);
        // Added last and without a dock side, so it fills the space below the header and the
        // slider.
        Children.Add(body);
        day.Chosen += ShowDay;
    }

    /// <summary>Shows a player, and returns whether there is one with this id.</summary>
    public bool Show(int playerId)
    {
        // Must come first: panels is one grid that is used again for each player, and adding it
        // while it is still a child would fail.
        body.Children.Clear();
        bool isKnown = Game.GetInstance().g_PlayerData.TryGetValue(playerId, out var found);
        head.IsVisible = day.IsVisible = isKnown;
        if (!isKnown)
        {
            body.Children.Add(
                new EmptyNote
                {
                    Title = $"Nobody has the number {playerId}",
                    Advice = "Players keep their number for good, also after they have retired.",
                }
            );
            return false;
        }
        player = found!;
        body.Children.Add(panels);
        // Both graphs get the same moments, so their curves are drawn over the same points in
        // time.
        var moments = CareerCurve.Moments(player);
        rating.Show(player, moments, forecast => forecast.DisplayRating);
        value.Show(player, moments, forecast => forecast.Value);
        // Comes last, because it raises Chosen at once, and ShowDay then reads player and marks
        // both graphs.
        day.Show(
            player.DateOfBirth.AddYears(CareerCurve.FirstAge),
            player.DateOfBirth.AddYears(CareerCurve.LastAge),
            Game.GetInstance().CurrentDate
        );
        return true;
    }

    /// <summary>Moves all figures to another day.</summary>
    public void GoTo(DateTime date) => day.GoTo(date);

    private void ShowDay(DateTime date)
    {
        var forecast = new PlayerForecast(player, date);
        // Worked out once, so the board and the ability bars rest on the same figures.
        var shown = PlayerForecast.Attributes(player, date);
        head.Show(player, forecast);
        attributes.Show(shown);
        abilities.Show(shown, ClubPaint.Of(Looks.Club(player.ClubId)));
        rating.Mark(forecast, (int)forecast.DisplayRating, Words(forecast));
        value.Mark(forecast, forecast.Value, forecast.IsRetired ? "No longer on the market" : "");
        contract.Facts = Contract(date);
    }

    /// <summary>
    /// Retirement is checked before the state, and a state other than INCREASING or PEAK reads
    /// "Declining".
    /// </summary>
    private static string Words(PlayerForecast forecast) =>
        forecast.IsRetired
            ? "Retired"
            : forecast.State switch
            {
                PlayerRatingState.INCREASING => "Improving",
                PlayerRatingState.PEAK => "At his peak",
                _ => "Declining",
            };

    private List<Fact> Contract(DateTime date)
    {
        var terms = player.Contract;
        // Terms count only while the contract ends after the shown day. Once it has run out, wage
        // and months show as missing, while the end date and the role depend only on his having a
        // club.
        bool hasTerms = player.HasClub && terms.ExpiryDate > date;
        // Counts calendar months and ignores the day: from March to June two years later is 2 * 12
        // + 6 - 3 = 27, and a contract that ends later in the same month has 0 left.
        int months = hasTerms ? Math.Max((terms.ExpiryDate.Year - date.Year) * 12 + terms.ExpiryDate.Month - date.Month, 0) : 0;
        List<Fact> facts =
        [
            new(
                "Club",
                player.HasClub ? Club.GetName(player.ParentClubId, false, false)
                    : player.IsRetired ? "Retired"
                    : Translation.GetText("free-agent")
            ),
            new("Wage a week", hasTerms ? MonetaryHelpers.GetValueText(terms.Wage, true) : Columns.Missing),
            new("Ends", player.HasClub ? TimeDateHelpers.GetCurrentDateString(terms.ExpiryDate) : Columns.Missing),
            new("Months left", hasTerms ? months.ToString(AppState.Culture) : Columns.Missing),
            new("Role in the squad", player.HasClub ? PlayerSquadStatus.GetStatusString(player.SquadStatus) : Columns.Missing),
        ];
        // The large layout always gets this sixth row, with the loan club or else the number of
        // earlier clubs. The compact one gets it only for a loan.
        if (!compact || player.IsOnLoan)
            facts.Add(
                player.IsOnLoan
                    ? new("On loan at", Club.GetName(player.ClubId, false, false))
                    : new("Clubs before", player.PreviousClubs.Count.ToString(AppState.Culture))
            );
        return facts;
    }

    private void Put(Control panel, int column, int row, int rows = 1)
    {
        Grid.SetColumn(panel, column);
        Grid.SetRow(panel, row);
        Grid.SetRowSpan(panel, rows);
        panels.Children.Add(panel);
    }

    private Border Panel(string title, Control content)
    {
        var heading = Pose.Text(title, "panelTitle");
        heading.Margin = new Thickness(0, 0, 0, compact ? 4 : 10);
        SetDock(heading, Dock.Top);
        return new Border
        {
            Classes = { "panel", "padded" },
            Child = new DockPanel { Children = { heading, content } },
        };
    }
}
