namespace Zor.World;

/// <remarks>Messages about the managers of other clubs.</remarks>
public static partial class MessageManager
{
    public static void ManagerRetireAnnouncement(int managerId, short clubId) =>
        Send(MessageID.Manager_RetireAnnouncement, managerId, clubId);

    public static void ManagerRetireFinal(int managerId, short clubId) => Send(MessageID.Manager_RetireFinal, managerId, clubId);

    public static void ManagerResignRumour(int managerId, short clubId) => Send(MessageID.Manager_ResignRumour, managerId, clubId);

    public static void ManagerResignDenyRumour(int managerId, short clubId) => Send(MessageID.Manager_ResignDenyRumour, managerId, clubId);

    public static void ManagerResignAnnouncement(int managerId, short clubId) =>
        Send(MessageID.Manager_ResignAnnouncement, managerId, clubId);

    public static void ManagerResignFinal(int managerId, short clubId) => Send(MessageID.Manager_ResignFinal, managerId, clubId);

    public static void ManagerImproved(int managerId, short clubId) => Send(MessageID.Manager_Improved, managerId, clubId);

    public static void ManagerLowConfidence(int managerId, short clubId) => Send(MessageID.Manager_LowConfidence, managerId, clubId);

    public static void ManagerHighConfidence(int managerId, short clubId) => Send(MessageID.Manager_HighConfidence, managerId, clubId);

    public static void ManagerPassedReview(int managerId, short clubId) => Send(MessageID.Manager_PassedReview, managerId, clubId);

    public static void ManagerStillInTrouble(int managerId, short clubId) => Send(MessageID.Manager_StillInTrouble, managerId, clubId);

    public static void ManagerInTrouble(int managerId, short clubId) =>
        Send(
            MessageID.Manager_InTrouble,
            new ClubMessage
            {
                ClubId = clubId,
                ManagerID = managerId,
                StadiumID = Club.GetStadiumDataID(clubId),
            },
            WordingFor(MessageID.Manager_InTrouble, clubId)
        );

    public static void ManagerSacked(int managerId, short clubId) => Send(MessageID.Manager_Sacked, managerId, clubId);

    public static void ManagerHired(int managerId, short clubId) => Send(MessageID.Manager_Hired, managerId, clubId);

    public static void ManagerLowHiring(int managerId, short clubId) => Send(MessageID.Manager_HireLowRating, managerId, clubId);

    public static void ManagerHighHiring(int managerId, short clubId) => Send(MessageID.Manager_HireHighRating, managerId, clubId);

    public static void ManagerRespawnHire(int managerId, short clubId) => Send(MessageID.Manager_RespawnHire, managerId, clubId);

    public static void ManagerOnShortlist(int managerId, short clubId) => Send(MessageID.Manager_Shortlist, managerId, clubId);

    public static void ClubLookingForManager(short clubId) =>
        Send(MessageID.Manager_ClubLooking, new ClubMessage { ClubId = clubId }, WordingFor(MessageID.Manager_ClubLooking, clubId));

    private static void Send(MessageID id, int managerId, short clubId) =>
        Send(id, new ClubMessage { ClubId = clubId, ManagerID = managerId }, WordingFor(id, clubId));

    /// <summary>Chooses a wording that was not used for long. No random number is drawn, so the career does not depend on it.</summary>
    private static int WordingFor(MessageID id, short club) =>
        Wordings.NextOf([.. Messages.GetTemplate(id).TextStrings.Select(wording => wording.value[0])], new Moment { ClubId = club });
}
