namespace Zor.World;

/// <summary>Something that lifts or lowers a player's morale.</summary>
public interface IMoraleHandler
{
    int GetMoraleEffect(PlayerData player);
}
