namespace Zor.World;

/// <summary>Works out the rounds of every domestic cup from the numbers of clubs that enter.</summary>
public static class CupRoundDraw
{
    private static readonly string[] LastRounds = ["final", "semi-final", "quarter-final"];

    public static void Run(WorldSource world)
    {
        foreach (var plan in world.CupPlans)
        foreach (int cup in plan.Cups)
            world.CupRounds.AddRange(Rounds(cup, plan));
    }

    private static IEnumerable<CupScheduleRec> Rounds(int cup, SourceCupPlan plan)
    {
        int through = 0;
        for (int round = 0; round < plan.Dates.Count; round++)
        {
            int entering = plan.Enter.ElementAtOrDefault(round),
                byes = plan.Byes.ElementAtOrDefault(round),
                teams = through + entering,
                left = plan.Dates.Count - 1 - round;
            string[] days = plan.Dates[round].Split(' ');
            yield return new()
            {
                cupdataid = (short)cup,
                numteams = teams,
                weeknum = days[0],
                weeknum2 = days.ElementAtOrDefault(1),
                legs = days.Length,
                roundnumber = round + 1,
                byenumteams = byes,
                midweek = TemplateDate.Parse(days[0]).DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday ? 0 : 1,
                roundname = left < LastRounds.Length ? LastRounds[left] : (round + 1).ToString(CultureInfo.InvariantCulture),
                newTeams = entering,
                extratime = true,
                continental = plan.Continental == round + 1,
                location = "",
            };
            through = (teams - byes) / 2 + byes;
        }
    }
}
