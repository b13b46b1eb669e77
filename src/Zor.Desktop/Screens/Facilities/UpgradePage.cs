using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>One of the club's buildings, what it does, and its next level, which the user can build.</summary>
[
    Screen(Constants.TRAINING_UPGRADES_SCREEN, IsOfOwnClub = true),
    Screen(Constants.YOUTH_UPGRADES_SCREEN, IsOfOwnClub = true),
    Screen(Constants.SCOUT_UPGRADES_SCREEN, IsOfOwnClub = true),
    Screen(Constants.CLUBZONE_UPGRADE_SCREEN, IsOfOwnClub = true)
]
public sealed class UpgradePage : SitePage
{
    /// <summary>Whether the user has pressed the build button and still has to confirm.</summary>
    private bool isAsked;

    /// <summary>The price of the next level, which stays the same while the page is open.</summary>
    private int? cost;

    protected override void OnOpened() => (isAsked, cost) = (false, null);

    protected override Control Draw(bool compact)
    {
        var facility = Facilities.GetFacilityConstantFromScreenID(ScreenID);
        double width = compact ? 388 : 480,
            margin = FrameSizes.Of(compact).Margin;
        var next = Facilities.GetNextLevel(facility);
        if (next != null && !Facilities.IsFacilityInProgress(facility))
            cost ??= Facilities.GetNextLevelCost(facility, next.Level);
        var panel = new UpgradePanel(facility, compact, Foot(facility, next))
        {
            Width = width,
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Top,
            Margin = new Thickness(margin),
        }.Id("UpgradePanel");
        return OverSite(SectionOf(facility), width + margin, compact, panel);
    }

    private static SiteSection SectionOf(Facility facility) =>
        facility switch
        {
            Facility.Training => SiteSection.Training,
            Facility.YouthAcademy => SiteSection.YouthAcademy,
            Facility.Scouting => SiteSection.Scouting,
            _ => SiteSection.ClubZone,
        };

    /// <summary>
    /// The bottom of the page: the offer to build, the state of the construction, or the note that no higher level exists.
    /// </summary>
    private Control Foot(Facility facility, FacilityLevel? next)
    {
        if (next == null)
            return Pose.Text(Translation.GetText("facility-at-max-level"), "bold", "pos");
        if (Facilities.GetUnlockInProgress(facility) is { } works)
            return Works(works, next);
        double missing = cost!.Value - Game.GetInstance().CurrentManagedClub.Balance;
        string time = Translation.GetText("facility-time-to-complete", ("Weeks", Counted.TimeLeft(next.GetDaysToComplete())));
        // Otherwise the price seems to rise without a reason while the user saves for it.
        string price = Translation.GetText("facility-price");
        if (missing > 0)
            return Pose.Column(
                12,
                Pose.Text(Translation.GetText("money-missing", ("Amount", Money(missing))), "warn", "wrap"),
                Pose.Text(price, "t2", "wrap"),
                new MoneyFromShop(cost.Value, Redraw),
                Build(next, isEnabled: false)
            );
        if (!isAsked)
            return Pose.Column(12, Pose.Text(Written.Sentences(time, price), "t2", "wrap"), Build(next, isEnabled: true));
        var answers = new Grid { ColumnDefinitions = new ColumnDefinitions("*,*"), ColumnSpacing = 8 };
        answers.Children.Add(Act(Translation.GetText("cancel"), () => isAsked = false));
        var confirm = Act(
                Translation.GetText("confirm"),
                () =>
                {
                    if (!Facilities.SetUpgradeInProgress(next, facility, cost!.Value))
                        return;
                    // The next level has its own price and has to be confirmed anew.
                    (isAsked, cost) = (false, null);
                    Hub.Frame.Refresh();
                    Hub.SaveCareer();
                },
                "primary"
            )
            .Id("Confirm");
        Grid.SetColumn(confirm, 1);
        answers.Children.Add(confirm);
        return Pose.Column(
            12,
            Pose.Text(
                Written.Sentences(
                    Translation.GetText("pay-for-level", ("Amount", Money(cost!.Value)), ("Level", next.Level.ToString(AppState.Culture))),
                    time
                ),
                "wrap"
            ),
            answers
        );
    }

    private StackPanel Works(FacilityUnlock works, FacilityLevel next)
    {
        double days = next.GetDaysToComplete(),
            left = (works.UnlockDate - Game.GetInstance().CurrentDate).TotalDays;
        var state = Pose.Column(
            10,
            Pose.Text(
                Translation.GetText(
                    "level-opens-on",
                    ("Level", works.Level.ToString(AppState.Culture)),
                    ("Date", TimeDateHelpers.FullDate(works.UnlockDate))
                ),
                "bold",
                "wrap"
            ),
            new FillBar
            {
                FillAmount = 1 - left / days,
                Fill = Paint.Warn,
                Height = 8,
            }
        );
        int credits = Facilities.GetUnlockCost(works.FacilityID);
        var finish = Act(
                Translation.GetText("open-for-credits", ("Credits", credits.ToString(AppState.Culture))),
                () =>
                    ShopPurchase.Ask(
                        Translation.GetText("open-today-question"),
                        credits,
                        () => Facilities.UnlockForCredits(works.FacilityID, Redraw)
                    )
            )
            .Id("Finish");
        if (FreeHelp.IsAvailable(FreeHelp.Kind.Facility))
            state.Children.Add(
                Act(Translation.GetText("free-week"), () => Facilities.TakeFreeWeek(works.FacilityID, Redraw)).Id("FreeWeek")
            );
        state.Children.Add(finish);
        return state;
    }

    private Button Build(FacilityLevel next, bool isEnabled)
    {
        var button = Act(
                Translation.GetText("build-level-for", ("Level", next.Level.ToString(AppState.Culture)), ("Amount", Money(cost!.Value))),
                () => isAsked = true,
                "primary"
            )
            .Id("UpgradeBtn");
        button.IsEnabled = isEnabled;
        return button;
    }

    private static string Money(double amount) => MonetaryHelpers.GetValueTextPrecise(amount, true);
}
