using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A calendar of the days on which the user has played this month, with the rewards for them.</summary>
public sealed class DailyLoginModal : Border
{
    private const double Tick = .04;

    private static readonly ModalRow Row = new("Modals/DailyLoginModal");

    private readonly List<Border> cells = [];
    private readonly Dictionary<int, Control> milestones = [];

    /// <summary>The days whose rewards the user has earned but not yet taken.</summary>
    public static IEnumerable<int> Claimable =>
        Prices
            .Keys.Select(day => int.Parse(day, AppState.Culture))
            .Where(day => day <= Days && !User.ClaimedDailyLoginRewards.Contains(day));

    private static UserDataContainer User => CustomerDataController.CustomerDataHolder.Userdata;

    private static OrderedDictionary<string, DailyLoginRewardsContents> Prices =>
        CustomerDataController.CustomerDataHolder.Metadata.DailyLoginRewardsDict;

    private static int Days => CustomerDataController.LoginDays;

    /// <summary>Opens the calendar with today ticked.</summary>
    public static void Open() =>
        CustomerDataController.RegisterDailyLoginDay(_ =>
        {
            AnalyticsController.LogEvent("viewDailyLogin");
            var month = CustomerDataController.Today;
            string title = Written.Named(Translation.GetText("daily-rewards"), TimeDateHelpers.GetFullMonthName(month));
            var modal = (DailyLoginModal)ModalController.Instance.DisplayModal(Row, title);
            modal.Draw(DateTime.DaysInMonth(month.Year, month.Month));
            modal.TickDays();
            modal.FocusNext();
            ShopModalController.Refresh();
        });

    private void Draw(int daysInMonth)
    {
        milestones.Clear();
        cells.Clear();
        var bar = new UniformGrid { Rows = 1, Height = 16 }.Id("ProgressBar");
        for (int day = 0; day < daysInMonth; day++)
        {
            var cell = new Border
            {
                Background = Paint.Field,
                CornerRadius = new CornerRadius(2),
                Margin = new Thickness(day == 0 ? 0 : 1.5, 0, day == daysInMonth - 1 ? 0 : 1.5, 0),
            };
            cells.Add(cell);
            bar.Children.Add(cell);
        }
        var tiles = Prices.Select(price => Milestone(int.Parse(price.Key, AppState.Culture), price.Value)).ToList();
        var place = this.Node<Panel>("BottomPanel");
        place.Children.Clear();
        place.Children.Add(
            Pose.Column(
                12,
                Pose.Text(Translation.GetText("days-logged-in", ("Number", $"{Days}")), "t2", "wrap"),
                bar,
                ProductPanel.Rows(tiles.Count, tiles)
            )
        );
    }

    /// <summary>The space bar claims what is ready, and then closes the calendar.</summary>
    private void FocusNext() => (this.FindShown("ClaimButton") ?? this.Node("TopPanel/CloseBtn")).Focus();

    private void TickDays()
    {
        if (Motion.Less)
            Paint(cells.Count);
        else
            Routines.Current.Animate(Tick * Days, part => part, part => Paint((int)Math.Round(part * Days)), this);

        void Paint(int upTo)
        {
            for (int day = 0; day < Math.Min(upTo, Days) && day < cells.Count; day++)
                cells[day].Background = Desktop.Paint.Pos;
        }
    }

    private Control Milestone(int day, DailyLoginRewardsContents reward)
    {
        bool isClaimed = User.ClaimedDailyLoginRewards.Contains(day),
            isReady = !isClaimed && Days >= day;
        var rows = Pose.Column(6, Pose.Text(Translation.GetText("day-number", ("Number", $"{day}")), "heading"));
        rows.Margin = new Thickness(14, 14, 14, 0);
        Add("CircleMultiple", Desktop.Paint.Gold, reward.Credits.ToString("N0", AppState.Culture), reward.Credits);
        Add("Flash", Desktop.Paint.Bib, $"{reward.Boosts}", reward.Boosts);
        if (Game.CurrentUserClub != null)
            Add("Cash", Desktop.Paint.Pos, MonetaryHelpers.GetValueText(Shop.GetCashAmount(reward.CashToAdd), true), reward.CashToAdd);
        var tile = new DockPanel();
        Control foot;
        if (isReady)
        {
            var claim = Pose.Button(Translation.GetText("claim-reward"), "primary").Id("ClaimButton");
            claim.OnPress(() => Claim(day, claim));
            foot = claim;
        }
        else
            foot = Pose.Label(
                isClaimed
                    ? Translation.GetText("daily-login-reward-claimed")
                    : Translation.GetText("days-to-go", ("Number", $"{day - Days}")),
                "small",
                isClaimed ? "pos" : "t3"
            );
        foot.HorizontalAlignment = isReady ? HorizontalAlignment.Stretch : HorizontalAlignment.Left;
        foot.Margin = new Thickness(14, isReady ? 12 : 22, 14, isReady ? 14 : 24);
        DockPanel.SetDock(foot, Dock.Bottom);
        tile.Children.AddRange([foot, rows]);
        var milestone = new Border
        {
            Classes = { "raise" },
            CornerRadius = new CornerRadius(6),
            MinHeight = 190,
            OpacityMask = Paint.Faint(isClaimed ? .6 : 1),
            Child = tile,
        }.Id($"{day}");
        milestones[day] = milestone;
        return milestone;

        void Add(string icon, Avalonia.Media.IBrush colour, string words, long amount)
        {
            if (amount > 0)
                rows.Children.Add(
                    Pose.Row(
                        8,
                        new GameIcon
                        {
                            Icon = icon,
                            Size = 18,
                            Foreground = colour,
                            VerticalAlignment = VerticalAlignment.Center,
                        },
                        Pose.Text(words, "bold")
                    )
                );
        }
    }

    private void Claim(int day, Button claim)
    {
        claim.IsEnabled = false;
        var from = milestones[day];
        CustomerDataController.ClaimDailyLoginRewards(
            day,
            reward =>
            {
                if (reward != null)
                {
                    AudioController.Instance.PlayRewardsSound();
                    Rewards.Fly(from, reward);
                }
                Draw(cells.Count);
                TickDays();
                FocusNext();
                ShopModalController.Refresh();
            }
        );
    }
}
