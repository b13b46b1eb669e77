namespace Zor.World;

/// <summary>Remembers what messages have told the user, and reports when that turns out false or is repeated too soon.</summary>
public sealed partial class TruthWatch(Action<FormattableString> find)
{
    private const int DaysToForget = 30;

    private readonly Dictionary<string, DateTime> lastRead = [];
    private short? club;
    private int next;
    private int letters,
        repeats;

    /// <summary>How many of the letters repeated a text of the last month, in percent.</summary>
    public double Repeated => letters == 0 ? 0 : 100.0 * repeats / letters;

    private static ManagedClub User => Game.LastUserClub!;

    /// <summary>The open career. It may have been loaded again since the last call.</summary>
    private static Game Career => Game.GetInstance();

    private static DateTime Today => Career.CurrentDate;

    /// <summary>Checks the messages and events since the last call.</summary>
    public void Check()
    {
        var added = User.messages.Where(message => message.Id >= next).OrderBy(message => message.Id).ToList();
        next = User.MessageCounter;
        foreach (var message in added)
        {
            Count(message);
            CheckFacts(message);
            NoteAbsence(message);
            if (IsRescue(message))
                rescues.Add(message.Date);
        }
        if (Game.CurrentUserClub?.ClubID != club)
            ForgetClub();
        club = Game.CurrentUserClub?.ClubID;
        if (club == null)
            return;
        CheckPromises();
        CheckAbsences();
        CheckSquad();
        if (added.Exists(IsRescue))
            CheckRescues();
        CheckYears();
        ReadPages();
    }

    private static bool IsRescue(Message message) => message.TemplateID == MessageID.Chairman_Signs_Player;

    /// <summary>Counts a letter, and whether its first sentence was used recently. Plain facts may repeat.</summary>
    private void Count(Message message)
    {
        if (message.Words.Find(word => !Wordings.IsFact(word)) is not { } first)
            return;
        letters++;
        if (lastRead.TryGetValue(first, out var day) && (message.Date - day).TotalDays < DaysToForget)
            repeats++;
        lastRead[first] = message.Date;
    }

    /// <summary>
    /// Checks that texts marked as plain facts claim nothing that holds only sometimes, because plain facts are not checked when they are
    /// written.
    /// </summary>
    private void CheckFacts(Message message)
    {
        foreach (string fact in message.Words.FindAll(word => Wordings.IsFact(word) && Claims.IsStated(TextKey.Unchecked(word))))
            find($"{fact} is written as a fact, but holds only sometimes");
    }

    private void ForgetClub()
    {
        promises.Clear();
        absences.Clear();
        squad = [];
        everybody = [];
        rescues.Clear();
    }
}
