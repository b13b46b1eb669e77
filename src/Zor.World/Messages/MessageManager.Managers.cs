namespace Zor.World;

/// <remarks>How other clubs fare with their managers.</remarks>
public static partial class MessageManager
{
    public static void ManagerLowConfidence(int managerId, short clubId) => Send(MessageID.Manager_LowConfidence, managerId, clubId);

    public static void ManagerHighConfidence(int managerId, short clubId) => Send(MessageID.Manager_HighConfidence, managerId, clubId);

    public static void ManagerPassedReview(int managerId, short clubId) => Send(MessageID.Manager_PassedReview, managerId, clubId);

    public static void ManagerStillInTrouble(int managerId, short clubId) => Send(MessageID.Manager_StillInTrouble, managerId, clubId);

    public static void ManagerInTrouble(int managerId, short clubId) =>
        Send(MessageID.Manager_InTrouble, new ClubMessage { ClubId = clubId, ManagerID = managerId, StadiumID = Club.GetStadiumDataID(clubId) });

    public static void ManagerSacked(int managerId, short clubId) => Send(MessageID.Manager_Sacked, managerId, clubId);

    public static void ManagerHired(int managerId, short clubId) => Send(MessageID.Manager_Hired, managerId, clubId);

    public static void ManagerLowHiring(int managerId, short clubId) => Send(MessageID.Manager_HireLowRating, managerId, clubId);

    public static void ManagerHighHiring(int managerId, short clubId) => Send(MessageID.Manager_HireHighRating, managerId, clubId);

    private static void Send(MessageID id, int managerId, short clubId) => Send(id, new ClubMessage { ClubId = clubId, ManagerID = managerId });
}
