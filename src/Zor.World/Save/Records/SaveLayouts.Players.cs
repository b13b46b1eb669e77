namespace Zor.World;

/// <remarks>Players and their statistics.</remarks>
internal static partial class SaveLayouts
{
    /// <summary>
    /// Files of earlier versions count every duel as a tackle, every lost pass as an interception and every run as a dribble.
    /// </summary>
    private const int FirstWithStrictFigures = 20;

    private static readonly StatType[] strictFigures =
    [
        StatType.TacklesMade,
        StatType.Intercepts,
        StatType.Clearances,
        StatType.Dribbles,
        StatType.DistanceDribbled,
    ];

    private static void AddPlayers()
    {
        Record<PlayerData>()
            .Rows(
                p => p.StartRating,
                p => p.CacheRating,
                p => p.RespawnDate,
                p => p.IsRespawned,
                p => p.PlayerDataID,
                p => p.Status,
                p => p.ClubId,
                p => p.LoanParentClubId,
                p => p.LastTransferDate,
                p => p.PendingTransferExists,
                p => p.StartInDecline,
                p => p.Contract.ExpiryDate,
                p => p.Contract.Wage,
                p => p.SquadStatus,
                p => p.SquadNo
            )
            .Known(p => p.HiddenAttributes)
            .Row(WriteConcerns, ReadConcerns, p => p.Concerns)
            .Row(WriteStats, ReadStats, p => p.CareerStats)
            .Rows(
                p => p.Position,
                p => p.PreferredPosition,
                p => p.Description,
                p => p.Foot,
                p => p.Height,
                p => p.Weight,
                p => p.SupposedPotential,
                p => p.GeneratedPotential
            )
            .Stored<byte>(p => p.RGYBCode)
            .Rows(
                p => p.HairColour,
                p => p.HairStyle,
                p => p.SkinColour,
                p => p.FacialHair,
                p => p.AttributesRankVotes,
                p => p.AttributesRank,
                p => p.Id,
                p => p.Forename,
                p => p.WrittenSurname,
                p => p.CountryDataID,
                p => p.DateOfBirth,
                p => p.photoFileName.UrlId,
                p => p.photoFileName.FileName
            )
            .Since(19, p => p.PreviousClubs)
            .Since(36, p => p.MatchesBeforeHeCame)
            // The rows for concerns and statistics fill the first two; the rating is worked out from the other values.
            .ForgetsHidden<PlayerData>("concerns", "careerStats", "ratingData")
            // Planned transfers are in the lists of the transfer market.
            .Forgets(p => p.TransferPlanned);
        Record<PhotoFileURL>().Rows(p => p.FileName, p => p.UrlId);
        Record<PlayerHiddenAttributes>()
            .Rows(p => p._ambitionValue, p => p._loyaltyValue, p => p._handlingPressureValue)
            // This is only needed to draw his loyalty.
            .Forgets(p => p.rawLoyalty);
        Record<PlayerCareerStats>().Known(p => p.RecentMatchRatings.list, p => p.SeasonStats, p => p.LatestMonthStats);
        Record<StatContainerList>().Known(s => s.AllStats).ForgetsHidden<StatContainerList>("spare");
        Record<StatContainer>()
            .Rows(s => s.ClubId)
            .Known(s => s.CompetitionStatsInfo)
            .Rows(s => s.Stats)
            .Row((_, _) => { }, DropLooseFigures);
        Record<PlayerStatusInfo>()
            .Rows(
                p => p.shirtNum,
                p => p.Fitness,
                p => p.Morale,
                p => p.moraleBoost,
                p => p.moraleBoostDate,
                p => p.firstTeam,
                p => p.RetirementWarned,
                p => p.lastBidDate,
                p => p.IsInstantPurchase,
                p => p.Cohesion,
                p => p.Concerns,
                p => p.ExpectedSquadStatus,
                p => p.AbsentFromSquad,
                p => p.LastEventDate
            );
        // Only national teams have such boosts, and they have a record of their own.
        Record<PlayerTeamCohesion>().Rows(p => p.RGYBAmount, p => p.MatchAmount, p => p.TrainingAmount).Forgets(p => p.BoostAmount);
        Record<PlayerSuspensions>().Rows(p => p.MatchBan, p => p.YellowCards, p => p.Config);
        Record<PlayerSuspensionsConfig>()
            .Rows(p => p.RedCardBanLength, p => p.TwoYellowCardInMatchBanLength, p => p.NumYellowCardsForBan, p => p.YellowCardsBanLength);
        Record<PlayerRespawnProfile>()
            .Rows(
                p => p.firstRespawnPlayerId,
                p => p.orderedAssociationIds,
                p => p.lastassocrespawn,
                p => p.origprofile,
                p => p.origsummary
            )
            // These are counted again before the next players are created.
            .Forgets(
                p => p.currprofile,
                p => p.currsummary,
                p => p.diffsummary,
                p => p.isInitialised,
                p => p.lastupdate,
                p => p.nationalitychance
            );
        Record<PlayerRespawnClubManager>()
            .Rows(p => p.clubsForUKAndIrelandRespawns, p => p.clubsForAfricanRespawns, p => p.clubsForContinents);
        Record<PlayerNationalityProfile>().Rows(p => p.nationalityCount, p => p.nationalityList);
    }

    /// <summary>
    /// Sets statistics of older files to 0 if they were counted by other rules, since they cannot be added to the present ones.
    /// </summary>
    private static void DropLooseFigures(SaveReader reader, StatContainer stats)
    {
        if (reader.Version >= FirstWithStrictFigures)
            return;
        foreach (var type in strictFigures)
            stats[type] = 0;
    }

    private static void WriteConcerns(SaveWriter writer, PlayerData player) =>
        WriteTouched(writer, player.HasConcerns ? player.Concerns : null);

    private static void ReadConcerns(SaveReader reader, PlayerData player)
    {
        if (ReadTouched<PlayerConcernsManager>(reader) is { IsEmpty: false } concerns)
            player.Concerns = concerns;
    }

    private static void WriteStats(SaveWriter writer, PlayerData player) =>
        WriteTouched(writer, player.HasCareerStats ? player.CareerStats : null);

    private static void ReadStats(SaveReader reader, PlayerData player)
    {
        if (ReadTouched<PlayerCareerStats>(reader) is { IsEmpty: false } stats)
            player.CareerStats = stats;
    }

    /// <summary>
    /// Writes a player's concerns or statistics. Most players have none; for them the bytes of an empty record are written, without
    /// creating one.
    /// </summary>
    private static void WriteTouched<T>(SaveWriter writer, T? record)
        where T : class, new()
    {
        if (record == null)
            writer.WriteBytes(Untouched<T>.Bytes);
        else
            writer.Write(record);
    }

    /// <returns>
    /// Null when the record is empty. In older files an empty record may have looked different, so there it is always read.
    /// </returns>
    private static T? ReadTouched<T>(SaveReader reader)
        where T : class, new() => reader.Version == Save.CurrentVersion && reader.Skip(Untouched<T>.Bytes) ? null : reader.Read<T>();

    /// <summary>The bytes of an empty record.</summary>
    private static class Untouched<T>
        where T : class, new()
    {
        public static readonly byte[] Bytes = Write();

        private static byte[] Write()
        {
            var writer = new SaveWriter();
            writer.Write(new T());
            return writer.Written.ToArray();
        }
    }
}
