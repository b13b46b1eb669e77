using Avalonia;
using Avalonia.Controls;
using Avalonia.VisualTree;
using static Zor.World.Training;

namespace Zor.Desktop;

/// <summary>The week on the training ground: the user chooses the drills and lets the squad train.</summary>
[Screen(Constants.TRAINING_DRILLS_SCREEN, IsOfOwnClub = true)]
public sealed class TrainingDrillPage : GamePage
{
    /// <summary>How long each drill is shown while the squad trains.</summary>
    private const double SecondsOfDrill = 1;

    private const int MenAtStation = 3;

    private Routine? run;
    private int shownFitness;

    private static TrainingManager Manager => Game.GetInstance().g_trainingManager;

    protected override void LetGo() => run = null;

    protected override Control Draw(bool compact)
    {
        run?.Stop();
        Manager.SetDrillsAvailable();
        var board = new DrillBoard(compact);
        ShowWeek(board);
        board.CanChoose = Manager.IsTrainingAvailable();
        board.Placed += Place;
        board.Removed += slot =>
        {
            Manager.RemoveSession(slot);
            ShowChange();
        };
        bool isOrdered = Subject is TrainingOrder order && order.Take();
        // This session has been paid for, so it is held even if the user leaves the page before.
        if (isOrdered)
            Routines.Current.After(Motion.Page, () => Hub.WhenFree(() => Train(board)));
        var start = new TrainingStart(() => Train(board))
        {
            // The second press of a double click on the button that ordered the session would hold one more.
            IsEnabled = !isOrdered,
            [DockPanel.DockProperty] = Dock.Bottom,
            Margin = new Thickness(0, compact ? 10 : 20, 0, 0),
        };
        var title = new TextBlock
        {
            Classes = { "panelTitle" },
            Text = Translation.GetText("drill-effects"),
            Margin = new Thickness(0, 0, 0, compact ? 4 : 16),
            [DockPanel.DockProperty] = Dock.Top,
        };
        var effects = new TrainingEffectsPanel(compact, shownFitness);
        shownFitness = effects.Fitness;
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "*,300" : "*,400"),
            ColumnSpacing = FrameSizes.Of(compact).Gap,
            Children =
            {
                board,
                new Border
                {
                    Classes = { "panel" },
                    Padding = new Thickness(compact ? 14 : 20),
                    Child = new DockPanel { Children = { title, start, effects } },
                    [Grid.ColumnProperty] = 1,
                }.Id("TrainingWeek"),
            },
        };
    }

    /// <summary>A coach gets his own drill with his first badge, which comes with his first match.</summary>
    private static TextKey WhenManagerHasDrill =>
        UserManagerProfileController.GetUserManagerProfileCurrent()
            is { BaseManagerType: ManagerType.TrainingManager, CurManagerBadge: ManagerBadge.None }
            ? "begins-with"
            : "unlock-with-manager-trait";

    private void Place(TrainingSession drill, int slot)
    {
        if (Manager.SessionAtLimit(drill))
            Helpers.ShowToast(Translation.GetText("at-session-limit", ("Amount", TrainingConfig.SessionLimit.ToString(AppState.Culture))));
        else if (slot < 0)
            Helpers.ShowToast(Translation.GetText("at-session-cap"));
        else
            Manager.AddSession(drill, slot);
        ShowChange();
    }

    /// <summary>Shows the new week, also in the bars, which say whether there is room for another drill.</summary>
    private void ShowChange()
    {
        Redraw();
        Hub.Frame.Refresh();
    }

    private static void ShowWeek(DrillBoard board)
    {
        var left = Game.CurrentUserClubData!.squad.playerData.FindAll(player => !player.IsInjured)
            .OrderByDescending(player => player.DisplayRating)
            .ToList();
        foreach (var station in board.Stations.Where(station => station.Slot >= 0))
        {
            var session = Manager.SessionAt(station.Slot);
            int weight = TrainingManager.WeightOf(station.Slot);
            if (IsDrill(session))
                station.ShowDrill(GetSessionName(session), DrillLook.Gain(session, weight), DrillLook.Of(session), Take(left, session));
            else if (session == TrainingSession.AVAILABLE)
                station.ShowFree(weight);
            else
                station.ShowLocked(
                    station.Slot == TrainingManager.ManagerSlot
                        ? Translation.GetText(WhenManagerHasDrill)
                        : Translation.GetText("facility-level", ("Level", TrainingManager.LevelOf(station.Slot).ToString(AppState.Culture)))
                );
        }
        board
            .Stations[0]
            .ShowDrill(Translation.GetText("basic-training"), Translation.GetText("basic-training-gain"), null, left.Take(MenAtStation));
    }

    /// <summary>Chooses the best players for a drill from those who have no other one.</summary>
    private static List<PlayerData> Take(List<PlayerData> left, TrainingSession drill)
    {
        BasicPosition? line = drill switch
        {
            TrainingSession.GOALKEEPING => BasicPosition.Keeper,
            TrainingSession.DEFENDING => BasicPosition.Defender,
            TrainingSession.TECHNICAL => BasicPosition.Midfielder,
            TrainingSession.ATTACKING => BasicPosition.Forward,
            _ => null,
        };
        var men = left.Where(player => line == null ? player.BasicPosition != BasicPosition.Keeper : player.BasicPosition == line)
            .Take(MenAtStation)
            .ToList();
        left.RemoveAll(men.Contains);
        return men;
    }

    /// <summary>Trains the squad at once. The animation only shows it, and a press ends it.</summary>
    private void Train(DrillBoard board)
    {
        var gains = WeeklyTraining.Run();
        Hub.Frame.ShowNextStep();
        // The user may have left the page in the meantime.
        if (!this.IsAttachedToVisualTree())
            return;
        var cover = new Border { Background = Paint.None }.Id("InputBlocker");
        cover.PointerPressed += (_, _) => Report();
        Children.Add(cover);
        run = Routines.Current.Start(Steps(), this);

        IEnumerable<Wait> Steps()
        {
            foreach (var station in board.Stations.Where(station => station.IsActive))
            {
                for (double past = 0; past < SecondsOfDrill && !Motion.Less; past += Routines.Current.RealFrameTime)
                {
                    station.Progress = past / SecondsOfDrill;
                    yield return Wait.NextFrame;
                }
                station.Progress = 1;
            }
            yield return Wait.RealSeconds(.1);
            Report();
        }

        void Report()
        {
            run?.Stop();
            Hub.ChangeScreen(Constants.TRAINING_REPORTS_SCREEN, gains, forceRedraw: true);
        }
    }
}
