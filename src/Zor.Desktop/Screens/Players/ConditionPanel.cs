using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>How fit and happy a player is, and whether he can play. The user's own men can be boosted here.</summary>
public sealed class ConditionPanel : Decorator
{
    private readonly PlayerData player;
    private readonly PlayerView view;
    private readonly bool compact;

    /// <summary>
    /// Whether to show the player's condition with the user's national team, which has its own fitness, morale and suspensions.
    /// </summary>
    private readonly bool isForCountry;
    private readonly BoostPlan plan = new(isForOne: true);
    private bool isBoosting;

    public ConditionPanel(PlayerData player, PlayerView view, bool compact)
    {
        (this.player, this.compact, isForCountry) = (player, compact, !UI.IsClubMode && PlayerBoosts.IsOwn(player));
        this.view = isForCountry ? PlayerViews.OfCountry(player) : view;
        Draw();
    }

    private void Draw()
    {
        var rows = new Grid { RowDefinitions = new RowDefinitions(compact ? "*,*,*,Auto,Auto" : "*,*,*,*,Auto") };
        Add(0, Line("HeartPulse", BoostType.Fitness, Written.Percent(view.Fitness, "0"), view.Fitness / 100, Bands.Fitness(view.Fitness)));
        var mood = Bands.Morale(view.Morale);
        Add(1, Line(mood.Face, BoostType.Morale, view.MoraleText, (double)view.Morale / PlayerData.MoraleMax, mood.Colour));
        string settled = view.Chemistry is { } chemistry
            ? Written.List([Player.TeamChemistryValueToString(chemistry), $"{chemistry}"])
            : view.ChemistryText;
        // The chemistry of players at other clubs is not known.
        if (isForCountry || player.IsAtUserClub)
        {
            int known = view.Chemistry ?? 0;
            Add(2, Line("AccountGroupOutline", BoostType.Chemistry, settled, known / 100.0, Bands.Chemistry(known)));
        }
        else
        {
            rows.RowDefinitions[2].Height = default;
        }
        Add(3, Availability());
        if (PlayerBoosts.IsOwn(player))
            Add(4, isBoosting ? Answers() : Opener());
        Child = rows;

        void Add(int row, Control line)
        {
            Grid.SetRow(line, row);
            rows.Children.Add(line);
        }
    }

    private DockPanel Line(string icon, BoostType kind, string value, double part, IBrush colour)
    {
        var text = Pose.Column(0, Pose.Label(BoostLook.NameOf(kind), "bold"));
        text.VerticalAlignment = VerticalAlignment.Center;
        if (!compact && !isBoosting)
            text.Children.Add(Pose.Text(value, "small", "t2"));
        Control right;
        if (isBoosting)
        {
            right = Stepper(kind == BoostType.Fitness && player.IsInjured ? BoostType.Injury : kind);
        }
        else
        {
            right = new ProgressBar
            {
                Width = 120,
                targetAmount = (float)part,
                Fill = colour,
                VerticalAlignment = VerticalAlignment.Center,
            };
            ToolTip.SetTip(right, value);
        }
        DockPanel.SetDock(right, Dock.Right);
        return new DockPanel
        {
            HorizontalSpacing = 14,
            Children =
            {
                new GameIcon
                {
                    Icon = icon,
                    Size = 22,
                    Foreground = colour,
                },
                right,
                text,
            },
        };
    }

    private BoostStepper Stepper(BoostType kind) => new(plan, player, kind, Draw) { MinWidth = 120 };

    private Control Availability()
    {
        var absence = player.AbsenceFromNextMatch(isForCountry ? GameMode.International : GameMode.Club);
        bool canBePardoned = isBoosting && PlayerBoosts.BansOf(player) > 0;
        if (canBePardoned && absence?.Reason != PlayerStatus.Injured)
            return Stepper(BoostType.Suspension);
        int treatments = plan.CountOf(player, BoostType.Injury);
        if (treatments > 0)
            absence = PlayerBoosts.After(absence!.Value, treatments);
        bool lacksMatches = absence == null && !isForCountry && player is { IsAtUserClub: true, IsNotMatchFit: true };
        var words = new TextBlock
        {
            Classes =
            {
                treatments > 0 ? "pos"
                : absence != null ? "neg"
                : lacksMatches ? "warn"
                : "t2",
                "wrap",
            },
            Margin = new Thickness(0, compact ? 4 : 0),
            Text =
                absence?.Text
                ?? Written.Sentences(
                    Translation.GetText(
                        treatments > 0 ? "fully-healed"
                        : lacksMatches ? "match-fitness-description"
                        : "can-play"
                    ),
                    PlayerBoosts.IsOwn(player) && PlayerBoosts.BansOf(player) is > 0 and var banned
                        ? Translation.GetText("banned-elsewhere", ("Number", $"{banned}"))
                        : ""
                ),
            VerticalAlignment = VerticalAlignment.Center,
        };
        words.Classes.Set("small", compact);
        if (absence is { } missing && ProfileFacts.MissedMatches(missing) is { Length: > 0 } missed)
            ToolTip.SetTip(words, missed);
        return canBePardoned ? Pose.Column(4, words, Stepper(BoostType.Suspension)) : words;
    }

    private Button Opener()
    {
        var button = Pose.Button(Translation.GetText("boost-player"), () => Turn(true), "small").Id("OpenBoosts");
        button.IsEnabled = PlayerBoosts.Kinds.Any(kind => PlayerBoosts.NeededBy(player, kind) > 0);
        return button;
    }

    private TightRow Answers()
    {
        var give = Pose.Button(
                Translation.GetText("give-boosts", ("Number", plan.Pending.ToString(AppState.Culture))),
                () =>
                    plan.Apply(() =>
                    {
                        AudioController.Instance.PlayPlayerBoostSound();
                        PlayerProfileHelpers.Refresh();
                    }),
                "primary",
                "small"
            )
            .Id("ApplyBoosts");
        give.IsEnabled = plan.Pending > 0;
        var cancel = Pose.Button(Translation.GetText("cancel"), () => Turn(false), "small").Id("HideBoosts");
        give.HorizontalAlignment = HorizontalAlignment.Stretch;
        var free = Pose.Label(plan.Free > 0 ? Translation.GetText("one-boost-free") : BoostLook.Owned, "small", "t2");
        return new TightRow
        {
            IsFilled = true,
            Spacing = 8,
            Children = { free, cancel, give },
        };
    }

    private void Turn(bool boosting)
    {
        isBoosting = boosting;
        plan.Clear();
        Draw();
    }
}
