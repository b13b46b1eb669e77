namespace Zor.Desktop;

/// <summary>Facts about a player in words: his transfer status, the matches that he misses, and his chemistry with the team.</summary>
public static class ProfileFacts
{
    private const int MissedInSight = 6;
    private const int HighChemistry = 15;
    private const int MediumChemistry = 10;

    private static TransfersController Market => TransfersController.GetInstance();

    /// <summary>The player's transfer status: agreed transfers, a loan and its price, and the clubs that want him.</summary>
    public static IEnumerable<Fact> Ties(PlayerData player)
    {
        var move = Market.GetPendingTransfer(player.Id);
        string status =
            player.IsFreeAgent ? Translation.GetText("free-agent")
            : move != null
                ? Translation.GetText(
                    "goes-to-club-on",
                    ("Club", Club.GetName(move.ClubBidFromId, false, false)),
                    ("Date", TimeDateHelpers.FormatShortDateForVersion(move.Date))
                )
            : player.IsTransferListed ? Translation.GetText("transfer-listed")
            : player.IsOnLoanList ? Translation.GetText("loan-listed")
            : Translation.GetText("not-for-sale");
        yield return new(Translation.GetText("transfer-status"), status);
        if (player.IsOnLoan)
        {
            yield return new(Translation.GetText("on-loan-from"), Club.GetName(player.ParentClubId, false, false));
            yield return new(Translation.GetText("loan-until"), TimeDateHelpers.FormatShortDateForVersion(player.LoanReturnDate));
            if (player.OptionToBuyFee is > 0 and var fee)
                yield return new(Translation.GetText("price-to-keep"), MonetaryHelpers.GetLongValueText(fee, true));
        }
        if (Interested(player) is { Count: > 0 } clubs)
            yield return new(Translation.GetText("interested-clubs"), Written.List(clubs), Tip: Written.List(clubs));
    }

    /// <summary>The next matches that an absent player misses, a line each and six at most.</summary>
    public static string MissedMatches(Absence absence) =>
        string.Join(
            '\n',
            absence
                .MissedMatches.Take(MissedInSight)
                .Select(match => FixtureViews.Of(match, absence.IsForCountry ? -absence.Player.CountryDataID : absence.Player.ClubId))
                .Select(match => Written.Named(match.Opponent?.Name ?? "", match.PlaceText))
        );

    /// <summary>The parts of a player's chemistry with the team, and whether each helps or can be improved.</summary>
    public static IEnumerable<(bool IsGood, string Text)> Chemistry(PlayerData player)
    {
        if (!player.IsAtUserClub || player.FindStatusInfo()?.Cohesion is not { } cohesion)
            yield break;
        var most = PlayerTeamCohesion.PercentageDistribution;
        yield return Part("character", cohesion.RGYBAmount, most.Colours, player.Compatibility);
        yield return Part("matches", cohesion.MatchAmount, most.Matches, LevelOf(cohesion.MatchAmount));
        yield return Part("drills", cohesion.TrainingAmount, most.Training, LevelOf(cohesion.TrainingAmount));
        if (PlayerTeamCohesion.ManagerAmount is > 0 and var yours)
            yield return (true, Translation.GetText("chemistry-manager", ("Number", yours.ToString("0", AppState.Culture))));
    }

    private static RGYBCompatibility LevelOf(float amount) =>
        amount switch
        {
            >= HighChemistry => RGYBCompatibility.High,
            >= MediumChemistry => RGYBCompatibility.Medium,
            _ => RGYBCompatibility.Low,
        };

    [TextFamily("chemistry-", "character-good", "character-medium", "character-low")]
    [TextFamily("chemistry-", "matches-good", "matches-medium", "matches-low")]
    [TextFamily("chemistry-", "drills-good", "drills-medium", "drills-low")]
    private static (bool, string) Part(string part, float amount, int most, RGYBCompatibility level)
    {
        string verdict = level switch
        {
            RGYBCompatibility.High => "good",
            RGYBCompatibility.Medium => "medium",
            _ => "low",
        };
        return (
            level != RGYBCompatibility.Low,
            Translation.GetText(
                $"chemistry-{part}-{verdict}",
                ("Number", amount.ToString("0", AppState.Culture)),
                ("Most", most.ToString(AppState.Culture))
            )
        );
    }

    private static List<string> Interested(PlayerData player)
    {
        var bidders = Market.TransferBidManager.UnprocessedBidForPlayer(player.Id).Select(bid => bid.ClubBidFromId).ToList();
        short user = Game.GetCurrentUserClubID();
        if (bidders.Count == 0 && Market.LoanManager.HasMadeLoanBid(player.Id, user))
            bidders.Add(user);
        return [.. bidders.Distinct().Select(club => Club.GetName(club, false, false))];
    }
}
