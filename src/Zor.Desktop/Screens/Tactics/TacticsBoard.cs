using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// The user's tactics, before or during a match: the line-up on the pitch with bench and reserves, and beside it roles and instructions.
/// </summary>
public sealed class TacticsBoard : Panel
{
    private const double DoubleClick = .35;

    private readonly LineUp pitch = new LineUp().Id("LineUp");
    private readonly Decorator side = new();
    private readonly ChemistryBar chemistry = new();
    private readonly InfoTooltipDisplay explanation = new() { MaxHeight = 560 };
    private TacticsSide shown;
    private readonly MatchTactics? match;
    private readonly WatchedMatch? watched;

    /// <summary>Formations that are in no list but were played here, so that a look at another one is not the end of them.</summary>
    private readonly List<int> unlisted = [];
    private int chosen = -1;
    private BoostType boost = BoostType.Fitness;
    private bool isBoosting;

    public TacticsBoard()
    {
        pitch.Swapped += Swap;
        pitch.Moved += Move;
        pitch.Chosen += Choose;
        pitch.LetGo += () => chosen = -1;
    }

    /// <param name="match">The tactics of a match that is being played. Only players of its line-up and bench can be used then.</param>
    public TacticsBoard(MatchTactics match, WatchedMatch watched)
        : this()
    {
        (this.match, this.watched) = (match, watched);
        var side = watched.Controller.homeAway;
        Instructions.Tab = watched.Instructions;
        Instructions.Turned += tab => watched.Instructions = tab;
        Instructions.Wear(watched.ShirtOf(side, isKeeper: false), watched.ShirtOf(side, isKeeper: true));
    }

    public InstructionsPanel Instructions { get; } = new();

    /// <summary>Reads the tactics again, and draws everything.</summary>
    public void Draw(bool compact)
    {
        if (match == null)
            TacticsController.AutoPickIfInvalid();
        var sizes = FrameSizes.Of(compact);
        var tactics = TacticsController.Current;
        Free(pitch);
        Free(side);
        pitch.IsLow = compact;
        pitch.Show(
            FormationData.Formations[tactics.inst!.formationid].PosData,
            [.. tactics.lineUp.Select((id, place) => ViewOf(Game.playerData(id), place))],
            match == null ? [.. TacticsController.squadPlayers.Select(player => ViewOf(player, LineUp.FirstReserve))] : null
        );
        pitch.IsLocked = shown == TacticsSide.Boosts;
        pitch.Mark(player =>
            pitch.IsLocked ? PlayerBoosts.NeededBy(Game.playerData(player.Id), boost) > 0 : !TacticsController.IsSentOff(player.Id)
        );
        ShowSide(compact);
        var bar = Bar(tactics, compact);
        DockPanel.SetDock(bar, Dock.Top);
        // The pitch is added first, so that it also comes first for the keyboard.
        Children.Clear();
        Children.Add(
            new Grid
            {
                ColumnDefinitions = new ColumnDefinitions(compact ? "*,340" : "*,480"),
                ColumnSpacing = sizes.Gap,
                Children =
                {
                    new DockPanel { VerticalSpacing = sizes.Gap, Children = { bar, pitch } },
                    new Border
                    {
                        Classes = { "panel" },
                        ClipToBounds = true,
                        Child = side,
                        [Grid.ColumnProperty] = 1,
                    },
                },
            }
        );
        Children.Add(explanation);
    }

    /// <summary>Closes the boosts. Whoever comes back to the page presses a player to choose him, and would spend one.</summary>
    public void EndBoosts()
    {
        if (shown == TacticsSide.Boosts)
            shown = TacticsSide.Instructions;
    }

    /// <summary>Puts others into the places of those who cannot play in the next match.</summary>
    public void ReplaceAbsent()
    {
        TacticsController.ReplaceAbsent();
        // The button goes, and Space means Continue again instead of the player who would get the focus.
        TopLevel.GetTopLevel(this)?.FocusManager?.Focus(null);
        Redraw();
    }

    private void Redraw()
    {
        UI.GetInstance()
            .Look(() =>
            {
                var keys = KeyPlace.On(this);
                Draw(Stage.GetCompact(this));
                keys?.Restore(this);
            });
        // Before a match, Continue depends on who can play.
        if (match == null)
            UI.Current?.Frame.ShowNextStep();
    }

    /// <summary>The player with marks for what has happened to him or keeps him from playing, and, if he can play, for a wrong place.</summary>
    private PlayerView ViewOf(PlayerData player, int place)
    {
        List<PlayerTag> tags = match != null ? [.. MatchTags.Of(match, player.Id)] : [.. PlayerTags.Absence(player, Shell.Mode)];
        bool canPlay = match?.Squad.isAvailable(match.IndexOf(player.Id)) ?? tags.Count == 0;
        if (canPlay && place < LineUp.Starters && TacticsController.GetOutOfPosition(player, place) is > 0 and var misfit)
            tags.Add(
                new PlayerTag(
                    Translation.GetText("out-of-position", ("Number", misfit.ToString(AppState.Culture))),
                    "AlertOutline",
                    misfit < TacticsController.Lost ? Paint.Warn : Paint.Neg
                )
            );
        // A press would spend a boost at once, so a mark shows beforehand what it would do.
        if (shown == TacticsSide.Boosts && PlayerBoosts.NeededBy(player, boost) > 0)
            tags.Add(
                new PlayerTag(
                    Written.Named(BoostLook.NameOf(boost), BoostLook.After(player, boost, 1)),
                    BoostLook.IconOf(boost),
                    Paint.Gold
                )
            );
        var view = (
            UI.IsClubMode
                ? PlayerViews.Of(player) with
                {
                    Chemistry = player.FindStatusInfo()?.Cohesion.Total,
                }
                : PlayerViews.OfCountry(player)
        ) with
        {
            Surname = player.GetSurname(true),
            Tags = tags,
        };
        return match == null
            ? view
            : view with
            {
                Face = watched!.Portrait(player, watched.Controller.homeAway),
                Fitness = match.StatsOf(player.Id).fitness,
                MatchRating = match.RatingOf(player.Id),
            };
    }

    // Removes a part from its old place. The parts are used again, so that the chosen player and the open tab stay.
    private static void Free(Control part)
    {
        if (part.Parent is Panel panel)
            panel.Children.Remove(part);
        else
            (part.Parent as Decorator)?.SetValue(Decorator.ChildProperty, null);
    }

    private DockPanel Bar(ME.cTactics tactics, bool compact)
    {
        var options = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = compact ? 8 : 12,
            Children = { Formations(tactics.inst!) },
        };
        options.Children.Add(Toggle(TacticsSide.Roles, Translation.GetText("roles"), "AccountDetailsOutline", "RolesButton"));
        if (match != null)
        {
            string left =
                match.SubsLeft == 1
                    ? Translation.GetText("one-change-left")
                    : Translation.GetText("changes-left", ("Count", match.SubsLeft.ToString(AppState.Culture)));
            var changes = new TextBlock
            {
                Classes = { "bold", "name" },
                Text = left,
                TextAlignment = Avalonia.Media.TextAlignment.End,
                VerticalAlignment = VerticalAlignment.Center,
                [DockPanel.DockProperty] = Dock.Right,
            }.Id("ChangesLeft");
            return new DockPanel
            {
                Height = 40,
                HorizontalSpacing = compact ? 16 : 32,
                Children = { options, changes, Chemistry(compact) },
            };
        }
        var pick = Labelled(Translation.GetText("pick-best-side"), "AutoFix", "AutoPickButton");
        pick.OnPress(() =>
        {
            TacticsController.AutoPickTeam();
            Redraw();
            if (TacticsController.RestingKeeper is { } keeper)
                Helpers.ShowToast(Translation.GetText("keeper-rests-in-cup", ("Player Name", keeper.GetSurname(true))));
        });
        options.Children.Add(pick);
        options.Children.Add(Toggle(TacticsSide.Saved, Translation.GetText("save"), "ContentSaveOutline", "SaveFormation"));
        options.Children.Add(Toggle(TacticsSide.Boosts, Translation.GetText("boosts"), "Flash", "BoostsButton"));

        var absent = TacticsController.Absent.ToList();
        Control right = absent.Count > 0 ? Missing(absent, compact) : Chemistry(compact);
        DockPanel.SetDock(options, Dock.Left);
        return new DockPanel
        {
            Height = 40,
            HorizontalSpacing = 16,
            Children = { options, right },
        };
    }

    private ChemistryBar Chemistry(bool compact)
    {
        Free(chemistry);
        chemistry.Show(TacticsController.GetTotalTeamCohesion(), compact);
        return chemistry;
    }

    /// <summary>Names the players who cannot play, and has a button that replaces only them.</summary>
    private DockPanel Missing(List<Absence> absent, bool compact)
    {
        var replace = Labelled(Translation.GetText("replace"), "AccountSwitchOutline", "ReplaceAbsent");
        DockPanel.SetDock(replace, Dock.Right);
        replace.OnPress(ReplaceAbsent);
        // Injuries of a few days have no letter. The tooltip opens by itself when the calendar has stopped for them.
        ToolTip.SetTip(replace, string.Join('\n', absent.Select(one => one.NameAndText)));
        var names = new TextBlock
        {
            Classes = { "neg", "bold", "name" },
            // A small window has no room for the names, but the players are marked on the pitch.
            Text = compact ? "" : Translation.GetText("line-up-missing", ("Players", Written.List(absent.Select(Name)))),
            TextAlignment = Avalonia.Media.TextAlignment.End,
            VerticalAlignment = VerticalAlignment.Center,
        }.Id("Missing");
        return new DockPanel { HorizontalSpacing = 12, Children = { replace, names } };

        static string Name(Absence one) => one.Player.GetSurname(true);
    }

    private ChoiceBox Formations(ME.cInstructions inst)
    {
        int current = inst.formationid;
        var kept = Game.GetInstance().ManagedClubProfile.CustomFormations;
        var ids = TacticsController
            .OfferedFormations.Select(id => (int)id)
            .Where(id => FormationData.Formations[id].PosData.Length > 0)
            .Concat(CustomFormationController.CustomFormationIDs.Append(FormationData.CustomFormationIDSoftSave).Where(kept.ContainsKey))
            .ToList();
        if (match != null)
            ids.AddRange(PlayedFormations.Trials.Where(trial => !ids.Exists(id => IsLike(id, trial))));
        if (!unlisted.Concat(ids).Any(id => IsLike(id, current)))
            unlisted.Add(current);
        ids.InsertRange(0, unlisted.FindAll(other => !ids.Exists(id => IsLike(id, other))));
        int now = ids.IndexOf(current);
        // In a match, a saved formation has another number. If several have its places, the instructions tell which one it is.
        if (now < 0)
            now = ids.FindIndex(id => IsLike(id, current) && kept.GetValueOrDefault(id)?.Instructions.OptionsEqual(inst) == true);
        if (now < 0)
            now = ids.FindIndex(id => IsLike(id, current));
        return new ChoiceBox(
            Translation.GetText("Formation"),
            ids.Select(id => new ChoiceView(
                NameOf(id),
                Icon: CustomFormationController.CustomFormationIDs.Contains(id) ? "ContentSaveOutline" : "SoccerField"
            )),
            now,
            chosen =>
            {
                if (CustomFormationController.CustomFormationIDs.Contains(ids[chosen]))
                    CustomFormationController.LoadCustomFormation(ids[chosen]);
                else
                    TacticsController.SetFormationID(ids[chosen]);
                Redraw();
            }
        ).Id("FormationButton");
    }

    /// <summary>The name of a formation, with a star if it has not been saved yet.</summary>
    private static string NameOf(int id) => FormationData.Formations[id].Name + (id >= FormationData.CustomFormationIDSoftSave ? "*" : "");

    private static bool IsLike(int id, int other) =>
        PlayedFormations.IsSame(FormationData.Formations[id].PosData, FormationData.Formations[other].PosData);

    private Button Toggle(TacticsSide which, string text, string icon, string id)
    {
        var button = Labelled(text, icon, id);
        button.Classes.Set("chosen", shown == which);
        button.OnPress(() =>
        {
            shown = shown == which ? TacticsSide.Instructions : which;
            Redraw();
        });
        return button;
    }

    private Button Labelled(string text, string icon, string id)
    {
        var button = new Button { Content = Pose.Marked(icon, text) }.Id(id);
        Avalonia.Automation.AutomationProperties.SetName(button, text);
        return button;
    }

    private void ShowSide(bool compact)
    {
        Free(Instructions);
        side.Child = shown switch
        {
            TacticsSide.Roles => new RolesPanel(compact),
            TacticsSide.Saved => new SavedFormationsPanel(Redraw),
            TacticsSide.Boosts => new BoostsPanel(
                boost,
                kind =>
                {
                    boost = kind;
                    Redraw();
                },
                Redraw
            ),
            _ => Instructions,
        };
        if (shown == TacticsSide.Instructions)
            Instructions.Draw(compact);
    }

    private void Swap(int one, int other)
    {
        // Two reserves have no places that they could exchange.
        if (Math.Min(one, other) < LineUp.FirstReserve)
        {
            var reserves = TacticsController.squadPlayers;
            if (Math.Max(one, other) < LineUp.FirstReserve)
                TacticsController.SwapPlayer(one, other);
            else
                TacticsController.AddPlayerToLineup(reserves[Math.Max(one, other) - LineUp.FirstReserve].Id, Math.Min(one, other));
        }
        pitch.ChosenIndex = chosen = -1;
        Redraw();
    }

    /// <summary>
    /// Chooses a player. A second press opens his profile or, during a match, which the user cannot leave, his attributes.
    /// </summary>
    private void Choose(int index)
    {
        if (shown == TacticsSide.Boosts)
        {
            Boost(Game.playerData(PlayerAt(index)));
            return;
        }
        if (index == chosen && match != null)
            PlayerAttributesModal.Show(match.Edited.lineUp[index]);
        else if (index == chosen)
            UI.GetInstance().ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, PlayerAt(index));
        chosen = index == chosen ? -1 : index;
    }

    private static int PlayerAt(int index) =>
        index < LineUp.FirstReserve
            ? TacticsController.Current.lineUp[index]
            : TacticsController.squadPlayers[index - LineUp.FirstReserve].Id;

    /// <summary>Spends a boost on a player. The second press of a double click does not count.</summary>
    private void Boost(PlayerData player)
    {
        pitch.ChosenIndex = chosen = -1;
        if (isBoosting)
            return;
        isBoosting = true;
        // Not owned by this board: it would stay locked if the user left the page at once.
        Routines.Current.After(DoubleClick, () => isBoosting = false);
        PlayerBoosts.Buy(
            player,
            boost,
            () =>
            {
                AudioController.Instance.PlayPlayerBoostSound();
                Redraw();
            }
        );
    }

    private void Move(int man, FormationPosData place)
    {
        if (CustomFormationController.Move(man, place) is { } refusal)
            Helpers.ShowToast(refusal);
        Redraw();
    }
}
