using ME;
using Zor.Core;

namespace Zor.Tools;

/// <summary>The values of an instruction or a tuning value that are compared.</summary>
/// <param name="IsInstruction">Whether it is an instruction, which only one side gets. Tuning values affect both.</param>
public sealed record MatchSweep(string Name, bool IsInstruction, IReadOnlyList<(string Value, Action<MatchInput> Change)> Values)
{
    /// <summary>The places in the home team whose players have the roles that are compared.</summary>
    public IReadOnlyList<int> Places { get; private init; } = [];

    /// <param name="side">The side that gets an instruction.</param>
    /// <returns>Null when the text names neither an instruction nor a tuning value; then a fault is added.</returns>
    /// <param name="formations">
    /// The formations in which players for a role are searched for. If one is wanted, only that one counts.
    /// </param>
    public static MatchSweep? Read(
        string text,
        TeamID side,
        IReadOnlyDictionary<int, FormationPosData[]> formations,
        byte? wanted,
        List<string> faults
    )
    {
        if (
            text.Split('=') is ["role", var names]
            && names.Split(',').Select(RolePlaces.Read).ToList() is var roles
            && !roles.Contains(null)
        )
            return OfRoles([.. roles.OfType<PlayerRoles>()], side, formations, wanted, faults);
        var values = new List<(string, Action<MatchInput>)>();
        if (text.Split('=') is [var name, var list])
        {
            bool isTuning = side == TeamID.HOME && MatchSettings.ReadTuning($"{name}=0") is not null;
            foreach (string value in list.Split(','))
            {
                string setting = $"{name}={value}";
                if (isTuning && MatchSettings.ReadTuning(setting) is { } tune)
                    values.Add((value, input => tune(input.setup)));
                else if (!isTuning && MatchSettings.ReadInstruction(setting) is { } instruct)
                    values.Add((value, input => Lead(side == TeamID.HOME ? input.fixture.home : input.fixture.away, instruct)));
                else
                    break;
            }
            if (values.Count == list.Split(',').Length)
                return new(side == TeamID.HOME ? name : $"{name} of the away side", !isTuning, values);
        }
        faults.Add($"{text} is no sweep: mentality=1,3,5, \"strategy=High Press,Park Bus\" or SHOOT_WEIGHT=2000,3000 would be.");
        return null;
    }

    /// <summary>Combines each value of one sweep with each value of the other.</summary>
    public static IEnumerable<(string Value, Action<MatchInput> Change)> Combine(IReadOnlyList<MatchSweep> sweeps) =>
        sweeps
            .Skip(1)
            .Aggregate(
                sweeps[0].Values.AsEnumerable(),
                (all, sweep) => from one in all from other in sweep.Values select ($"{one.Value}, {other.Value}", one.Change + other.Change)
            );

    /// <summary>Creates a sweep in which the same players get each of several roles.</summary>
    private static MatchSweep? OfRoles(
        PlayerRoles[] roles,
        TeamID side,
        IReadOnlyDictionary<int, FormationPosData[]> formations,
        byte? wanted,
        List<string> faults
    )
    {
        if (RolePlaces.Find(formations, wanted, roles) is not var (formation, places))
        {
            faults.Add($"Nobody has a place that offers {string.Join(", ", roles)}.");
            return null;
        }
        return new(
            side == TeamID.HOME ? "role" : "role of the away side",
            true,
            [.. roles.Select(role => (role.ToString(), (Action<MatchInput>)(input => Play(input, role))))]
        )
        {
            Places = side == TeamID.HOME ? places : [],
        };

        void Play(MatchInput input, PlayerRoles role) =>
            Lead(
                side == TeamID.HOME ? input.fixture.home : input.fixture.away,
                inst =>
                {
                    inst.formationid = formation;
                    RolePlaces.Give(inst, formations[formation], places, role);
                }
            );
    }

    /// <summary>Gives a side one instruction. The computer's manager is switched off, since he would change it.</summary>
    private static void Lead(SeFixtureInfoTeamData side, Action<cInstructions> instruct)
    {
        side.isAI = false;
        instruct(side.inst);
    }
}
