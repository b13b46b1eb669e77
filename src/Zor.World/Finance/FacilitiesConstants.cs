namespace Zor.World;

/// <summary>The upgrades that facilities bring, by id.</summary>
public static partial class FacilitiesConstants
{
    public const byte YOUTH_COMPATIBILITY = 16;
    public const byte CLUB_TICKET_PRICE = 28;
    public const byte CLUB_TV_REVENUE = 29;
    public const byte CLUB_MERCHANDISE = 30;
    public const byte CLUB_HOSPITALITY = 32;
}
