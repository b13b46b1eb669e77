using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The boys who are on trial at the academy. The user signs some of them before the next ones come.</summary>
[Screen(Constants.YOUTH_PLAYERS_SCREEN, IsOfOwnClub = true)]
public sealed class YouthIntakePage : GamePage
{
    private Decorator peek = new();

    /// <summary>The listed boys. Those who have signed stay on the list until the page is opened again.</summary>
    private readonly List<PlayerData> boys = [];
    private PlayerData? chosen;

    protected override void OnOpened()
    {
        boys.Clear();
        chosen = null;
    }

    protected override void LetGo() => peek = new Decorator();

    protected override Control Draw(bool compact)
    {
        TasklistManager.DeleteAllTaskType(TaskType.YouthIntake);
        var sizes = FrameSizes.Of(compact);
        var onTrial = Game.GetInstance().g_youthManager.CurrentIntakePlayers;
        int place = chosen == null ? -1 : boys.IndexOf(chosen);
        boys.RemoveAll(boy => !HasSigned(boy) && !onTrial.Contains(boy));
        boys.AddRange(onTrial.Except(boys).ToList());
        // Pictures are as large as the number of boys allows.
        double row = Math.Min((compact ? 500 : 800) / Math.Max(boys.Count, 1), compact ? 124 : 200);
        var table = new Table<TrialView>(TrialColumns.OnTrial(row - 16)) { RowHeights = (row, double.MaxValue) };
        (table.NoData.Title, table.NoData.Advice) = (
            Translation.GetText("no-players"),
            Translation.GetText("next-boys", ("Date", NextIntake()))
        );
        table.Items = boys.ConvertAll(View);
        if (chosen == null || !boys.Contains(chosen))
            // When the chosen boy has been sent home, the next one is chosen.
            chosen =
                place < 0 ? boys.MaxBy(boy => Prediction(boy).UpperPotential) : boys.ElementAtOrDefault(Math.Min(place, boys.Count - 1));
        table.Selected = chosen == null ? null : table.Order[boys.IndexOf(chosen)];
        table.Chosen += view =>
        {
            if (view != null)
                Peek(boys.Find(boy => boy.Id == view.Player.Id));
        };
        Peek(chosen);

        DockPanel.SetDock(peek, Dock.Top);
        (peek.Parent as Panel)?.Children.Remove(peek);
        var side = new DockPanel { VerticalSpacing = sizes.Gap, Children = { peek, AcademyPanel.OfIntakes(compact) } };
        return new TableWithSide(Head(), table, side, compact);
    }

    private static bool HasSigned(PlayerData boy) => !YouthManager.IsTemporaryPlayerId(boy.Id);

    private static YouthPredictedRatings Prediction(PlayerData boy) =>
        Game.GetInstance().g_youthManager.GetYouthPredictions(boy.Id) ?? new YouthPredictedRatings();

    private static string NextIntake() => TimeDateHelpers.FullDate(Game.GetInstance().g_youthManager.NextYouthIntakeDate);

    private static TrialView View(PlayerData boy)
    {
        var view = TrialView.Of(boy, Prediction(boy));
        return HasSigned(boy)
            ? view with
            {
                Player = view.Player with { Tags = [new PlayerTag(Translation.GetText("signed"), "Check", Paint.Pos)] },
            }
            : view;
    }

    private static DockPanel Head()
    {
        int level = Facilities.GetFacilityLevel(Facility.YouthAcademy);
        string count =
            $"{Translation.GetText("sign-intake-header")} {Game.GetInstance().g_youthManager.YouthThisIntake}/{YouthAcademy.GetPerIntakeAmount(level)}";
        return new DockPanel
        {
            Height = 56,
            Margin = new Thickness(16, 0),
            Children =
            {
                new TextBlock
                {
                    Classes = { "t2" },
                    Text = Translation.GetText("next-boys", ("Date", NextIntake())),
                    VerticalAlignment = VerticalAlignment.Center,
                    [DockPanel.DockProperty] = Dock.Right,
                },
                new TextBlock
                {
                    Classes = { "sub", "name" },
                    Text = count,
                    VerticalAlignment = VerticalAlignment.Center,
                    HorizontalAlignment = HorizontalAlignment.Left,
                }.Id("IntakeHeader"),
            },
        };
    }

    private void Peek(PlayerData? boy)
    {
        chosen = boy;
        bool compact = Stage.GetCompact(this);
        peek.Child =
            boy == null ? null
            : HasSigned(boy) ? new TrialPeek(Hub, View(boy), compact, null)
            : new TrialPeek(Hub, View(boy), compact, () => Sign(boy), YouthAcademy.GetWage(boy));
    }

    private void Sign(PlayerData boy) =>
        Hub.WhenFree(() =>
        {
            if (YouthAcademy.CanSignPlayer())
                Take();
            else
                ShopPurchase.Ask(
                    Translation.GetText("sign-player-question", ("Player", boy.FullName)),
                    FacilitiesConfig.YOUTH_SIGN_CREDITS_AMOUNT,
                    Take
                );
            void Take() =>
                YouthAcademy.TrySignPlayer(
                    boy,
                    () =>
                    {
                        Hub.Frame.Refresh();
                        Redraw();
                    }
                );
        });
}
