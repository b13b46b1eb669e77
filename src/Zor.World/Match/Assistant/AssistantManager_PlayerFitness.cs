using System.Numerics;
using ME;

namespace Zor.World;

/// <summary>Watches how tired the men are, and knows who could come on for one of them.</summary>
public sealed class AssistantManager_PlayerFitness(AssistantManager manager)
{
    private const float fitnessWarningPoint = 60f,
        heavyLegs = 70f,
        fineMark = 7.5f,
        fitnessSubstitutionPoint = 45f;

    /// <summary>
    /// A player who has lost this much fitness has run a lot. Players who began fresh don't get too tired otherwise. One in ten has lost
    /// this much after an hour, one in four after 75 minutes.
    /// </summary>
    private const float LongWay = 20f;

    /// <summary>Whoever has lost this much fitness is replaced when the assistant makes the changes himself.</summary>
    private const float WorthAChange = 15f;

    private const int Line = 3,
        Forwards = 4;

    /// <summary>
    /// Recommends to take off tired players. The most tired one is the most important. Of one who was promised that he stays on, the user
    /// only hears that he is tired.
    /// </summary>
    public void PerformCheck()
    {
        var sight = manager.Sight;
        if (!sight.SubsLeft)
            return;
        foreach (var man in sight.MenOf(sight.Own))
        {
            bool staysOn = EventSystemController.HasToStayOn(man.Info.id);
            // The best players on the pitch may stay on.
            bool hasGoneFar =
                !manager.IsFirstHalf
                && !staysOn
                && man.Spent >= LongWay
                && (man.Fitness < heavyLegs || sight.StatsOf(sight.Own).playerStats[man.Number].performance < fineMark);
            if (man.Fitness >= fitnessWarningPoint && !hasGoneFar)
                continue;
            int weight = 100 - (int)MathF.Round(man.Fitness);
            bool isSpent = man.Fitness < fitnessSubstitutionPoint && !staysOn;
            string name = sight.Events.IndexToPlayerName(sight.Own, man.Number);
            AssistantManagerAction advice =
                hasGoneFar || isSpent && !manager.IsFirstHalf
                    ? new AssistantManagerAction_SwapPlayerFautige(
                        weight,
                        sight.Clock,
                        name,
                        FindSub(man) is { } substitute ? $"{substitute.foreName} {substitute.surName}".Trim() : null,
                        isTired: man.Fitness < fitnessWarningPoint
                    )
                    {
                        Man = man.Number,
                    }
                    : new AssistantManagerAction_Warning(
                        weight,
                        sight.Clock,
                        isSpent ? manager.Text.GetFitnessSubWarningText(name) : manager.Text.GetFitnessWarningText(name),
                        ShoutContent.Fitness,
                        Mood.Advice
                    )
                    {
                        Man = man.Number,
                    };
            manager.OfferSwap(advice, man);
            manager.AddAssistantManagerAction(advice);
        }
    }

    /// <summary>
    /// The number of the most tired player, and the substitute for him; null while all players have enough strength left.
    /// </summary>
    public (int Off, SePlayerInfo On)? FindChange()
    {
        var sight = manager.Sight;
        foreach (var man in sight.MenOf(sight.Own).Where(man => man.Spent >= WorthAChange).OrderByDescending(man => man.Spent))
            if (!EventSystemController.HasToStayOn(man.Info.id) && FindSub(man) is { } substitute)
                return (man.Number, substitute);
        return null;
    }

    /// <summary>The best substitute for a player; null when none suits his place.</summary>
    public SePlayerInfo? FindSub(SeenMan outgoing)
    {
        var sight = manager.Sight;
        var squad = sight.Squad;
        var players = sight.Match.fixtureInfo.Side(sight.Own).players;
        int position = PositionOf(outgoing.Info),
            bestScore = 0;
        SePlayerInfo? best = null;
        for (int index = 0; sight.SubsLeft && index < players.Length - 1; index++)
        {
            if (
                players[index + 1] is not { injType: 0 } candidate
                || !squad.isAvailable(index)
                || squad.isSubbedOff(index)
                || squad.currentLineUp[index] < cInstructions.SLOTS
                || EventSystemController.PromiseOfNextMatch(candidate.id) == false
            )
                continue;
            // A fresh player of another line or another side of the pitch is no substitute.
            if ((position & candidate.pos) == 0)
                continue;
            int score = GetPositionWeight(position, PositionOf(candidate));
            score += (outgoing.Rating - sight.RatingOf(candidate)) switch
            {
                < 0 => 2,
                <= 4 => 1,
                _ => 0,
            };
            score += (outgoing.Fitness - candidate.fitness.value) switch
            {
                < -20f => 2,
                < -10f => 1,
                _ => 0,
            };
            if (score > bestScore)
                (best, bestScore) = (candidate, score);
        }
        return best;
    }

    /// <summary>How well a player of one position can replace one of another. Only a keeper can replace a keeper.</summary>
    public static int GetPositionWeight(int toSwapPosition, int toCheckPrefered)
    {
        bool isKeeper = toSwapPosition == (int)PlayerPosition.GK;
        if (isKeeper != (toCheckPrefered == (int)PlayerPosition.GK))
            return -30;
        if (isKeeper)
            return 5;
        int same = toSwapPosition == toCheckPrefered ? 1 : 0;
        if (!BitOperations.IsPow2(toSwapPosition) || !BitOperations.IsPow2(toCheckPrefered))
            return same;
        // After the keeper, the positions come in groups of three: left, centre and right of each line.
        int from = BitOperations.Log2((uint)toSwapPosition) - 1,
            to = BitOperations.Log2((uint)toCheckPrefered) - 1;
        bool isRight = to % Line == Line - 1;
        return from / Line == to / Line && (!isRight || to / Line == Forwards) ? same + 1 : same;
    }

    private static int PositionOf(SePlayerInfo player) => player.preferredPosition != 0 ? player.preferredPosition : player.pos;
}
