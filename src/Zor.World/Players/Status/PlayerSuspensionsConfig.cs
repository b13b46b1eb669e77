namespace Zor.World;

/// <summary>How long cards ban a player in a tournament.</summary>
public sealed class PlayerSuspensionsConfig
{
    public int RedCardBanLength { get; set; }

    public int TwoYellowCardInMatchBanLength { get; set; }

    public int NumYellowCardsForBan { get; set; }

    public int YellowCardsBanLength { get; set; }
}
