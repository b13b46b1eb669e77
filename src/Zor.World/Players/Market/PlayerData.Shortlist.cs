namespace Zor.World;

public partial class PlayerData
{
    public bool IsOnShortList => Game.LastUserClub is { } club && club.PlayerShortlist.ContainsKey(Id);

    public void AddToShortList() =>
        Game.LastUserClub?.PlayerShortlist.TryAdd(Id, new PlayerShortlist { date = Game.GetInstance().CurrentDate });

    public void RemoveFromShortList() => Game.LastUserClub?.RemoveFromShortlist(Id);
}
