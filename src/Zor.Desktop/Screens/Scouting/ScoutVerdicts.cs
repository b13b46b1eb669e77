using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Describes in words what scouts think of a player.</summary>
public static class ScoutVerdicts
{
    private const double LeastOfPrice = .95,
        MostOfPrice = 1.15;

    /// <summary>How useful a player would be for the user's club.</summary>
    public static string Verdict(ScoutSearchPlayer found) =>
        Translation.GetText(
            found.recommendation switch
            {
                Scout.ForStartingLineup when IsStarter(Game.playerData(found.playerid)) => "verdict-starting",
                // He is as good as one of the eleven, but better men have the places that he can take.
                Scout.ForStartingLineup or Scout.ForSquad => "verdict-squad",
                Scout.ForYouthTeam => "verdict-youth",
                Scout.TooGoodForClub => "verdict-too-good",
                _ => "verdict-not-good-enough",
            }
        );

    /// <summary>How a player will develop, and how well he would fit into the user's squad.</summary>
    public static IEnumerable<(string Icon, IBrush Colour, string Text)> Outlook(PlayerData player)
    {
        (string icon, IBrush colour, TextKey growth) = PlayerViews.TrendOf(player) switch
        {
            RatingTrend.Rising => ("developing", Paint.Pos, "development-improving"),
            RatingTrend.Falling => ("decline", Paint.Neg, "development-declining"),
            _ => ("nochange", Paint.T2, "development-peak"),
        };
        yield return (icon, colour, Translation.GetText(growth, ("Player Name", player.ShortName)));
        if (Game.CurrentUserClubData is not { } club)
            yield break;
        (string mood, IBrush tone, TextKey fit) = FitOf(player, club) switch
        {
            RGYBCompatibility.High => ("EmoticonHappyOutline", Paint.Pos, "high-squad-chemistry-2"),
            RGYBCompatibility.Medium => ("EmoticonNeutralOutline", Paint.Warn, "medium-squad-chemistry-2"),
            _ => ("EmoticonSadOutline", Paint.Neg, "low-squad-chemistry-2"),
        };
        yield return (mood, tone, Translation.GetText(fit, ("Player Name", player.ShortName), ("Club Name", club.Name)));
    }

    /// <summary>The range that a player's chemistry with the user's squad could reach; null for a user without a club.</summary>
    public static (int Lowest, int Highest)? Chemistry(PlayerData player) =>
        Game.CurrentUserClubData is not { } club
            ? null
            : FitOf(player, club) switch
            {
                RGYBCompatibility.High => (60, 100),
                RGYBCompatibility.Medium => (50, 90),
                _ => (40, 80),
            };

    /// <summary>The price of a player, and what his club pays him.</summary>
    public static List<Fact> Price(PlayerData player)
    {
        TextKey status =
            player.IsFreeAgent ? "free-agent"
            : player.IsTransferListed ? "transfer-listed"
            : player.IsOnLoanList ? "loan-listed"
            : "not-listed";
        List<Fact> facts = [new(Translation.GetText("transfer-status"), Translation.GetText(status))];
        if (player.HasClub)
        {
            double wanted = player.RequiredTransferBidAmount(true);
            facts.Add(
                new(
                    Translation.GetText("expected-transfer-amount"),
                    Written.Range(Money(wanted * LeastOfPrice), Money(wanted * MostOfPrice))
                )
            );
            facts.Add(new(Translation.GetText("wage-a-week"), Wages.Short(player.Contract.Wage)));
        }
        return facts;
    }

    private static bool IsStarter(PlayerData player) => Game.CurrentUserClubData is not { } club || Team.WouldStart(player, club);

    private static RGYBCompatibility FitOf(PlayerData player, Club club) =>
        RGYBCodeHelpers.GetCodeCompatibility(club.RGYBCode, player.RGYBCode);

    private static string Money(double amount) => MonetaryHelpers.GetValueText(amount, true);
}
