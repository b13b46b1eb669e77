namespace Zor.Desktop;

/// <summary>What binds a player, what keeps him from playing and how he has settled, in words.</summary>
public static class ProfileFacts
{
    private const int MissedInSight = 6;

    private static TransfersController Market => TransfersController.GetInstance();

    /// <summary>Where he stands on the market: agreed moves, loans and their price, and who else wants him.</summary>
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
            yield return new(Translation.GetText("interested-clubs"), string.Join(", ", clubs), Tip: string.Join(", ", clubs));
    }

    /// <summary>Until when he is missing and for how many matches; null when he can play.</summary>
    public static string? Absence(PlayerData player)
    {
        if (PlayerTags.Absence(player) is not { } absence)
            return null;
        if (player.IsInjured)
            return Injury(player, player.ClubId, GameMode.Club);
        return
            FixtureListHelpers.GetNextFixtureForTeam(player.ClubId, GameMode.Club)?.fixture is { } next
            && player.SuspendedNumGames(player.AssociationID, next.competitiontype, next.CompetitionID) is > 0 and var ban
            ? Ban(ban)
            : Leave(player) ?? $"{Translation.GetText("cannot-play")}: {absence.Text}";
    }

    /// <summary>Who is away with the user's leave, and until when.</summary>
    private static string? Leave(PlayerData player) =>
        !player.IsAbsentFromSquad
            ? null
            : Game.GetInstance()
                .eventSystemController.PooledEvents.OfType<PlayerEvent>()
                .Where(running => running.PlayerID == player.Id)
                .Select(running =>
                    running switch
                    {
                        AbsenceEvent away => Translation.GetText(
                            "away-until",
                            ("Date", TimeDateHelpers.FormatShortDateForVersion(away.ReturnDate))
                        ),
                        NeedRestEvent => Translation.GetText("rests-next-match"),
                        _ => null,
                    }
                )
                .FirstOrDefault(text => text != null);

    /// <summary>The same for a man of the national team that the user looks after.</summary>
    public static string? AbsenceFromCountry(PlayerData player) =>
        player.IsInjured ? Injury(player, player.CountryDataID, GameMode.International)
        : PlayerBoosts.BansOf(player) is > 0 and var ban ? Ban(ban)
        : null;

    /// <summary>The next matches that go on without him, a line each and six at most; "" while he can play.</summary>
    public static string MissedMatches(PlayerData player, bool isForCountry)
    {
        var (team, mode) = isForCountry ? (player.CountryDataID, GameMode.International) : (player.ClubId, GameMode.Club);
        var missed = player.IsInjured
            ? Ahead(team, mode, player.InjuryReturnDate)
            : Ahead(team, mode, DateTime.MaxValue)
                .Where(match => player.IsSuspended(player.AssociationID, match.competitiontype, match.CompetitionID))
                .Take(PlayerBoosts.BansOf(player));
        return string.Join(
            '\n',
            missed
                .Take(MissedInSight)
                .Select(match => FixtureViews.Of(match, isForCountry ? -team : team))
                .Select(match =>
                    $"{match.Opponent?.Name}: {Translation.GetText(match.IsHome ? "fixture-home" : "fixture-away", ("Date", match.DateText))}"
                )
        );
    }

    private static string Injury(PlayerData player, short team, GameMode mode)
    {
        int missed = Ahead(team, mode, player.InjuryReturnDate).Count();
        return Translation.GetText(
            missed == 0 ? "injured-between-matches" : "injured-until",
            ("Injury", player.InjuryName),
            ("Date", TimeDateHelpers.FormatShortDateForVersion(player.InjuryReturnDate)),
            ("Number", missed.ToString(AppState.Culture))
        );
    }

    private static IEnumerable<Fixture> Ahead(short team, GameMode mode, DateTime end) =>
        team > 0 ? Game.GetInstance().g_season.Schedule.Index.OfTeamBetween(team, mode, Game.GetInstance().CurrentDate, end) : [];

    private static string Ban(int matches) => Translation.GetText("banned-for", ("Number", matches.ToString(AppState.Culture)));

    /// <summary>What his chemistry with the team is made of; what is low can be worked on.</summary>
    public static IEnumerable<(bool IsGood, string Text)> Chemistry(PlayerData player)
    {
        if (!player.IsAtUserClub || player.FindStatusInfo()?.Cohesion is not { } cohesion)
            yield break;
        var most = PlayerTeamCohesion.PercentageDistribution;
        yield return Part("character", cohesion.RGYBAmount, most.Colours, cohesion.RGYBAmount >= most.Colours * .8f);
        yield return Part("matches", cohesion.MatchAmount, most.Matches, cohesion.MatchAmount >= most.Matches / 2f);
        yield return Part("drills", cohesion.TrainingAmount, most.Training, cohesion.TrainingAmount >= most.Training / 2f);
        if (PlayerTeamCohesion.ManagerAmount is > 0 and var yours)
            yield return (true, Translation.GetText("chemistry-manager", ("Number", yours.ToString("0", AppState.Culture))));
    }

    [TextFamily("chemistry-", "character-good", "character-low", "matches-good", "matches-low", "drills-good", "drills-low")]
    private static (bool, string) Part(string part, float amount, int most, bool isGood)
    {
        string verdict = isGood ? "good" : "low";
        return (
            isGood,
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
