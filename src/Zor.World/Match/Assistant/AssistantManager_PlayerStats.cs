namespace Zor.World;

/// <summary>Finds the player who plays worst compared with his team-mates.</summary>
public sealed class AssistantManager_PlayerStats(AssistantManager manager)
{
    private const float ratingsDifferenceForWarning = 15f;
    private const int Weight = 50,
        Keeper = 1;

    public void PerformCheck()
    {
        var sight = manager.Sight;
        var men = sight.MenOf(sight.Own).FindAll(man => man.Number != Keeper);
        if (men.Count == 0)
            return;
        double average = men.Average(man => man.Rating);
        var weakest = men.MinBy(man => man.Rating);
        if (weakest.Rating >= average - ratingsDifferenceForWarning)
            return;
        var advice = new AssistantManagerAction_Warning(
            Weight,
            sight.Clock,
            manager.Text.GetRatingsText(sight.SurnameOf(weakest)),
            ShoutContent.Rating,
            Mood.Advice
        )
        {
            Man = weakest.Number,
        };
        manager.OfferSwap(advice, weakest);
        manager.AddAssistantManagerAction(advice);
    }
}
