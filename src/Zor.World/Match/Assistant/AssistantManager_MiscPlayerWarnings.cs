using ME;

namespace Zor.World;

/// <summary>
/// Makes the first remark of the match, about the opponent's tactics, and later warns about players who were booked or hurt.
/// </summary>
public sealed class AssistantManager_MiscPlayerWarnings(AssistantManager manager)
{
    private const int OpeningWeight = 10,
        CardWeight = 5,
        InjuryWeight = 500;

    /// <summary>Before this time on the match clock, in seconds, a booked player needs no warning.</summary>
    private const float FirstCardWarning = 3600f;

    public void PerformInitialCheck()
    {
        var inst = manager.Sight.Match.squads[(int)manager.Sight.Other].getCurrentInst();
        string? formation = FormationData.Formations.ElementAtOrDefault(inst.formationid)?.Name;
        if (string.IsNullOrEmpty(formation))
            return;
        var (attack, defence) = LeaningsOf(inst);
        var advice = new AssistantManagerAction_Warning(
            OpeningWeight,
            0f,
            manager.Text.GetPreMatchFormationComment(formation, attack, defence),
            ShoutContent.PreMatchFormationCheck,
            Mood.Neutral
        );
        advice.SetPrimaryAction(Translation.GetText("assistantmanager-showme"), () => manager.Window?.ShowOpponent());
        manager.AddAssistantManagerAction(advice);
    }

    public void PerformMatchAnalysis()
    {
        if (!manager.Sight.SubsLeft)
            return;
        PerformCardCheck();
        PerformInjuryCheck();
    }

    /// <summary>How many of a side's instructions suggest an attacking side, and how many a defensive one.</summary>
    public static (int Attack, int Defence) LeaningsOf(cInstructions inst)
    {
        (int Attack, int Defence) mentality = inst.mentality.value switch
        {
            Tactics.MentalityVeryDef => (0, 2),
            Tactics.MentalityDef => (0, 1),
            Tactics.MentalityAtt => (1, 0),
            Tactics.MentalityVeryAtt => (2, 0),
            _ => (0, 0),
        };
        int tackling = inst.tacklingstyle.value switch
        {
            Tactics.TacklingStyleHard => 1,
            Tactics.TacklingStyleAggressive => 2,
            _ => 0,
        };
        int backline = inst.backline.value switch
        {
            Tactics.BacklineDeep => 1,
            Tactics.BacklineVeryHigh => 2,
            _ => 0,
        };
        return (
            mentality.Attack
                + tackling
                + (inst.attforwards.value == Tactics.ForwardsShootOnSight ? 1 : 0)
                + (inst.attmidfielders.value == Tactics.MidfieldersRunAtDefence ? 1 : 0),
            mentality.Defence + backline + (inst.pressingid.value == Tactics.PressingOwnHalf ? 1 : 0)
        );
    }

    private void PerformCardCheck()
    {
        var sight = manager.Sight;
        if (sight.Clock < FirstCardWarning)
            return;
        var events = sight.Events.GetEventData(sight.Own);
        foreach (var man in sight.MenOf(sight.Own))
        {
            if (events[man.Number] is { yellowCards: >= 1, warnings: >= 1 })
                Warn(man, CardWeight, manager.Text.GetCardWarningText(sight.SurnameOf(man)), ShoutContent.Card, Mood.Advice);
        }
    }

    private void PerformInjuryCheck()
    {
        var sight = manager.Sight;
        foreach (var man in sight.MenOf(sight.Own))
        {
            if (sight.StatsOf(sight.Own).injIDs.Contains(man.Number))
                Warn(man, InjuryWeight, manager.Text.GetInjuryWarningText(sight.SurnameOf(man)), ShoutContent.Injury, Mood.Angry);
        }
    }

    private void Warn(SeenMan man, int weight, string message, ShoutContent content, Mood mood)
    {
        var advice = new AssistantManagerAction_Warning(weight, manager.Sight.Clock, message, content, mood) { Man = man.Number };
        manager.OfferSwap(advice, man);
        manager.AddAssistantManagerAction(advice);
    }
}
