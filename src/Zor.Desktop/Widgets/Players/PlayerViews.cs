namespace Zor.Desktop;

/// <summary>Fills what widgets show of a player from his record.</summary>
public static class PlayerViews
{
    public static PlayerView Of(PlayerData player) => Briefly(player) with { Fitness = player.Fitness };

    /// <summary>Leaves out his condition, for which the last matches of his club must be read. Long lists don't show it.</summary>
    public static PlayerView Briefly(PlayerData player) =>
        new()
        {
            Id = player.Id,
            FullName = player.FullName,
            Surname = player.Surname,
            ShortName = player.ShortName,
            Club = player.HasClub ? Looks.Club(player.ClubId) : null,
            Face = Looks.Player(player),
            Country = CountryData.GetCode(player.CountryDataID),
            Age = player.Age,
            DateOfBirth = player.DateOfBirth,
            Rating = player.DisplayRating,
            Position = player.Position,
            PreferredPosition = player.PreferredPosition,
            Description = player.Description,
            Foot = player.Foot,
            Height = player.Height,
            Weight = player.Weight,
            Value = player.Value,
            Wage = player.PaidWage,
            SquadNo = player.SquadNo,
            Morale = player.Morale,
            SquadStatus = player.SquadStatus,
            IsRetired = player.IsRetired,
        };

    /// <summary>A player as a member of his national team, which has its own values for his condition and his morale.</summary>
    public static PlayerView OfCountry(PlayerData player)
    {
        var status = InternationalController.Instance.ManagedAssociation.PlayerStatus.GetValueOrDefault(player.Id);
        return Briefly(player) with
        {
            Surname = player.GetSurname(true),
            Face = Looks.Player(player, true),
            Fitness = status?.Fitness ?? player.Fitness,
            Morale = Math.Min(player.Morale + (status?.moraleBoost ?? 0), PlayerData.MoraleMax),
            Chemistry = status?.Cohesion.Total,
            Tags = PlayerTags.Absence(player, GameMode.International),
        };
    }

    /// <summary>Adds his statistics for his club in this season.</summary>
    public static PlayerView WithSeason(this PlayerView view, PlayerData player)
    {
        var season = player.HasCareerStats ? player.CareerStats.GetCurrentSeasonStatsForClub(player.ClubId) : new StatContainer();
        return view with { Average = season.TotalAppearances > 0 ? season.GetAveragePerformance(0) : null, Season = season };
    }

    /// <summary>Shows him in the colours of the country that he plays for.</summary>
    public static PlayerView InColoursOf(this PlayerView player, ClubLook country) =>
        player with
        {
            Club = country,
            Face = player.Face! with { Club = country },
        };

    /// <summary>
    /// Whether the user may know how a player's rating develops. He may for his own players, and for those whom a scout has seen.
    /// </summary>
    public static bool IsWellKnown(PlayerData player) => IsOurs(player) || Scouting.HasPlayerBeenScouted(player.Id);

    /// <summary>Whether a player belongs to the user's club, also on loan from it or to it. He needs no scout then.</summary>
    public static bool IsOurs(PlayerData player) => player.IsAtUserClub || player.IsOwnedByManagedClub;

    public static RatingTrend TrendOf(PlayerData player) =>
        player.RatingState switch
        {
            PlayerRatingState.INCREASING => RatingTrend.Rising,
            PlayerRatingState.DECLINING => RatingTrend.Falling,
            _ => RatingTrend.Peak,
        };

    /// <summary>
    /// Adds everything that a club knows about its own players: form, chemistry, how their rating develops, and why they can't play.
    /// </summary>
    public static PlayerView OfSquad(PlayerData player)
    {
        return Of(player).WithSeason(player) with
        {
            Surname = player.GetSurname(true),
            Trend = TrendOf(player),
            Potential = IsOurs(player) && player.RatingState == PlayerRatingState.INCREASING ? Scouting.ReachOf(player) : null,
            Chemistry = player.FindStatusInfo()?.Cohesion.Total,
            Attributes = IsWellKnown(player) ? Attribs.GetAttributesForDisplay(player) : null,
            ContractEnd = player.HasClub ? player.Contract.ExpiryDate : null,
            Tags = PlayerTags.Of(player),
        };
    }
}
