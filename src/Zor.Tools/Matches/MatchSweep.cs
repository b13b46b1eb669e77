using ME;
using Zor.Core;

namespace Zor.Tools;

/// <summary>The values of an instruction or a tuning value that are compared.</summary>
/// <param name="IsInstruction">Only one side plays by it then.</param>
public sealed record MatchSweep(string Name, bool IsInstruction, IReadOnlyList<(string Value, Action<MatchInput> Change)> Values)
{
    /// <summary>The places of the home side whose men play the roles that are compared.</summary>
    public IReadOnlyList<int> Places { get; private init; } = [];

    /// <param name="side">Who plays by an instruction.</param>
    /// <returns>Null, and a fault, for a text that names neither.</returns>
    /// <param name="formations">Where men for a role are looked for, in the one wanted if there is one.</param>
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

    /// <summary>Each value of the one with each of the others.</summary>
    public static IEnumerable<(string Value, Action<MatchInput> Change)> Combine(IReadOnlyList<MatchSweep> sweeps) =>
        sweeps
            .Skip(1)
            .Aggregate(
                sweeps[0].Values.AsEnumerable(),
                (all, sweep) => from one in all from other in sweep.Values select ($"{one.Value}, {other.Value}", one.Change + other.Change)
            );

    /// <summary>Gives each of several roles to the same men.</summary>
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

    /// <summary>A manager would change what he finds, so the side is led as a user leads it who says no more.</summary>
    private static void Lead(SeFixtureInfoTeamData side, Action<cInstructions> instruct)
    {
        side.isAI = false;
        instruct(side.inst);
    }
}
