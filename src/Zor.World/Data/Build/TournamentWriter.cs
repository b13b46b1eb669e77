using System.Text.Json;

namespace Zor.World;

/// <summary>Writes the plans of the national teams' tournaments.</summary>
public sealed class TournamentWriter : IWorldFile
{
    public IEnumerable<BuiltFile> Write(WorldSource world, string folder)
    {
        foreach (var tournament in world.Tournaments)
        {
            var plan = new InternationalConfig.Root
            {
                Hosts =
                [
                    .. tournament.Hosts.Select(host => new InternationalConfig.Host { Year = host.Key, AssociationID = IdOf(host.Value) }),
                ],
                Turns = Turns(tournament),
                Config = new()
                {
                    StartMonth = tournament.StartMonth,
                    TargetStartDay = tournament.StartDay,
                    TargetStartDayOfWeek = tournament.StartDayOfWeek,
                    ValidYears = [.. tournament.Years],
                    PossibleHostAssociations = [.. tournament.PossibleHosts.Split(' ').Select(IdOf)],
                },
            };
            string name = InternationalConfig.Folder + tournament.Name + ".json",
                path = Path.Combine(folder, name);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllText(path, JsonSerializer.Serialize(plan, CalendarJson.Readable.Root) + "\n");
            yield return new(name, plan.Turns.Count);
        }

        short IdOf(string code) => (short)world.CountryByCode[code].Id;
    }

    /// <summary>All teams of a group play on the same day, so that none of them knows more than the others before the last match.</summary>
    private static List<InternationalConfig.Turn> Turns(SourceTournament tournament)
    {
        var turns = new List<InternationalConfig.Turn>();
        foreach (int[][] round in FixtureData.g_fixturedata4_1)
        foreach (int[] groups in Enumerable.Range(0, tournament.Groups).Chunk(tournament.GroupsADay))
            turns.Add(
                new()
                {
                    TurnID = turns.Count,
                    DayOfTournament = turns.Count,
                    Stage = InternationalConfig.GroupStage,
                    GroupFixtures =
                    [
                        .. groups.SelectMany(group =>
                            round.Select(match => new InternationalConfig.GroupFixture
                            {
                                TeamOneOrdinal = match[0],
                                TeamTwoOrdinal = match[1],
                                Group = group,
                            })
                        ),
                    ],
                }
            );
        foreach (var stage in tournament.Knockout)
        foreach (int day in stage.Days)
            turns.Add(
                new()
                {
                    TurnID = turns.Count,
                    DayOfTournament = day,
                    Stage = stage.Stage,
                    Fixtures = stage.Matches,
                }
            );
        return turns;
    }
}
