namespace Zor.World;

/// <summary>The men with whom a new club of a country begins.</summary>
public sealed class CreateClubPlayerCollection
{
    public const string Folder = "CreateClubPlayers";

    public List<CreateClubPlayer> CreatedPlayers { get; set; } = [];

    public static string PathOf(string countryCode) => $"{Folder}/Players{countryCode}";
}
