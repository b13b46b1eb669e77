namespace Zor.Desktop;

/// <summary>What scouts conclude, in words.</summary>
public static class ScoutVerdicts
{
    private const double LeastOfPrice = .95, MostOfPrice = 1.15;

    /// <summary>What he would be for the user's club.</summary>
    public static string Verdict(ScoutSearchPlayer found) => Translation.GetText(found.recommendation switch
    {
        Scout.ForStartingLineup => "verdict-starting",
        Scout.ForSquad => "verdict-squad",
        Scout.ForYouthTeam => "verdict-youth",
        Scout.TooGoodForClub => "verdict-too-good",
        _ => "verdict-not-good-enough",
    });

    /// <summary>What he would cost.</summary>
    public static List<Fact> Price(PlayerData player)
    {
        string status = player.IsFreeAgent ? "free-agent" : player.IsTransferListed ? "transfer-listed" : player.IsOnLoanList ? "loan-listed" : "not-listed";
        List<Fact> facts = [new(Translation.GetText("transfer-status"), Translation.GetText(status))];
        if (player.HasClub)
        {
            double wanted = player.RequiredTransferBidAmount(true);
            facts.Add(new(Translation.GetText("expected-transfer-amount"), $"{Money(wanted * LeastOfPrice)} – {Money(wanted * MostOfPrice)}"));
        }
        facts.Add(new(Translation.GetText("wage-a-week"), Money(player.Contract.Wage)));
        return facts;
    }

    private static string Money(double amount) => MonetaryHelpers.GetValueText(amount, true);
}
