using Avalonia.Controls;
using ME;

namespace Zor.Desktop;

/// <summary>Sets up the teams of a match before its kick-off, one at a time: line-up, formation and instructions.</summary>
public sealed class SidesEditor : StackPanel
{
    private readonly MatchStandalone match;
    private readonly StackPanel body = Pose.Column(8);

    public SidesEditor(MatchStandalone match)
    {
        this.match = match;
        Spacing = 8;
        Children.AddRange([
            new StepBar("Whose tactics", [match.Side(TeamID.HOME).name, match.Side(TeamID.AWAY).name], 0, side => Show((TeamID)side)),
            body,
        ]);
        Show(TeamID.HOME);
    }

    private void Show(TeamID side)
    {
        var team = match.Side(side);
        var inst = team.inst;
        int[] men = [.. team.players.Index().Where(man => man.Item != null).Select(man => man.Index)];
        byte[] formations = [.. FormationData.UserFormations.Append(inst.formationid).Distinct()];
        var ways = TacticsPresetController.InitPresetInstructions(inst).SkipLast(1).ToList();
        var pitch = new LineUp { Height = 560, IsLow = true };
        pitch.Swapped += (one, other) =>
        {
            (team.players[men[one]], team.players[men[other]]) = (team.players[men[other]], team.players[men[one]]);
            Fill();
        };
        body.Children.Clear();
        body.Children.AddRange([
            Pose.Row(
                12,
                new ChoiceBox(
                    "Formation",
                    formations.Select(id => new ChoiceView(FormationData.Formations[id].Name, Icon: "SoccerField")),
                    Array.IndexOf(formations, inst.formationid),
                    chosen =>
                    {
                        match.SetFormation(side, formations[chosen]);
                        Fill();
                    }
                ),
                new ChoiceBox(
                    "Ready-made ways to play",
                    ways.Select(way => (ChoiceView)Translation.GetText(way.PresetNameKey)).Prepend("In the way below"),
                    ways.FindIndex(way => way.IsIn(inst)) + 1,
                    chosen =>
                    {
                        if (chosen > 0)
                            ways[chosen - 1].Give(inst);
                        Show(side);
                    }
                )
                {
                    Width = 260,
                }
            ),
            pitch,
            .. InstructionRow.All.Select(Steps),
        ]);
        Fill();

        void Fill() =>
            pitch.Show(
                FormationData.Formations[inst.formationid].PosData,
                [.. men.Select(man => PlayerViews.Of(World.Game.playerData(team.players[man]!.id)))]
            );

        StepBar Steps(InstructionRow row)
        {
            var option = row.Option(inst);
            var values = row.Titles.Keys.ToList();
            return new StepBar(
                Translation.GetText(row.Name),
                [.. row.Titles.Values.Select(title => Translation.GetText(title))],
                Math.Max(0, values.IndexOf(option.value)),
                chosen => option.value = values[chosen]
            );
        }
    }
}
