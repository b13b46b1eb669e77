namespace Zor.World;

/// <summary>How players feel: how many have each morale from 1 to 10, and how many are concerned or happy about what.</summary>
public sealed record MoraleOutcome(
    string Who,
    int Players,
    IReadOnlyList<int> Morale,
    IReadOnlyList<(string Name, int Concerned, int Happy)> Concerns
)
{
    public static List<MoraleOutcome> Of()
    {
        var played = ClubList
            .BuildSelectedCountriesClubList()
            .SelectMany(club => Club.GetPlayers(club).playerData)
            .ToLookup(player => player.IsAtUserClub);
        return [Of("the user's club", [.. played[true]]), Of("other clubs", [.. played[false]])];
    }

    private static MoraleOutcome Of(string who, List<PlayerData> players)
    {
        var concerns = players
            .SelectMany(PlayerConcernsManager.GetAllConcerns)
            .OfType<PlayerConcern>()
            .ToLookup(concern => concern.PlayerConcernType);
        return new MoraleOutcome(
            who,
            players.Count,
            [
                .. Enumerable
                    .Range(PlayerData.MoraleMin, PlayerData.MoraleMax)
                    .Select(morale => players.Count(player => player.Morale == morale)),
            ],
            [
                .. concerns
                    .OrderBy(type => type.Key)
                    .Select(type =>
                        (type.First().Name, type.Count(concern => concern.IsConcerned), type.Count(concern => concern.IsHappy))
                    ),
            ]
        );
    }
}
