namespace Zor.World;

public partial class PlayerData
{
    public bool IsOnShortList => Game.CurrentUserClub is { } club && club.PlayerShortlist.ContainsKey(Id);

    public void AddToShortList() =>
        Game.CurrentUserClub?.PlayerShortlist.TryAdd(Id, new PlayerShortlist { date = Game.GetInstance().CurrentDate });

    public void RemoveFromShortList() => Game.CurrentUserClub?.RemoveFromShortlist(Id);
}
