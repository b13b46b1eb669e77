namespace Zor.Desktop;

/// <summary>Fills what widgets show of a player from his record.</summary>
public static class PlayerViews
{
    public static PlayerView Of(PlayerData player) => new()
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
        Rating = player.RatingQuick,
        Position = player.Position,
        PreferredPosition = player.PreferredPosition,
        Description = player.Description,
        Foot = player.Foot,
        Height = player.Height,
        Weight = player.Weight,
        Value = player.Value,
        Wage = player.Contract.Wage,
        SquadNo = player.SquadNo,
        Fitness = player.Fitness,
        Morale = player.Morale,
        SquadStatus = player.SquadStatus,
    };
}
