namespace Zor.Desktop;

/// <summary>What there is to decide about a club of one's own.</summary>
public enum CreateClubStep
{
    Name,
    Badge,
    HomeKit,
    AwayKit,
    League,
}
