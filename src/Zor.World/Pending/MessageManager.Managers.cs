/*
 * Notes what happens to managers, all in one pattern: a public method supplies only the end of the
 * sentence, and the private Note puts the names of the manager and his club before it.
 */
namespace Zor.World;

public static partial class MessageManager
{
    public static void ManagerLowConfidence(int managerId, short clubId) => Note(managerId, clubId, "has lost the trust of the board");

    public static void ManagerHighConfidence(int managerId, short clubId) => Note(managerId, clubId, "has the full trust of the board");

    public static void ManagerPassedReview(int managerId, short clubId) => Note(managerId, clubId, "has saved his job");

    public static void ManagerStillInTrouble(int managerId, short clubId) => Note(managerId, clubId, "is still in trouble");

    public static void ManagerInTrouble(int managerId, short clubId) => Note(managerId, clubId, "is in trouble");

    public static void ManagerSacked(int managerId, short clubId) => Note(managerId, clubId, "is sacked");

    public static void ManagerHired(int managerId, short clubId) => Note(managerId, clubId, "is hired");

    public static void ManagerLowHiring(int managerId, short clubId) => Note(managerId, clubId, "is a surprising choice");

    public static void ManagerHighHiring(int managerId, short clubId) => Note(managerId, clubId, "is a coup");

    /// <summary>
    /// The news must read on from a name, as in "A (B) is hired". The inner call has a single
    /// argument and so reaches the overload that stores the message, not this one again.
    /// </summary>
    private static void Note(int managerId, short clubId, string news) => Note($"{ManagerList.GetName(managerId)} ({Club.GetName(clubId, false, false)}) {news}");
}
