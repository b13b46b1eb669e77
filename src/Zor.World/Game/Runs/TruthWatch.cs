namespace Zor.World;

/// <summary>Remembers what the user has been told, and says when it does not come true, or is told again too soon.</summary>
public sealed partial class TruthWatch(Game game, Action<FormattableString> find)
{
    private const int DaysToForget = 30;

    private readonly Dictionary<string, DateTime> lastRead = [];
    private short? club;
    private int next;
    private int letters,
        repeats;

    /// <summary>How many of the letters used the words of the last month, in percent.</summary>
    public double Repeated => letters == 0 ? 0 : 100.0 * repeats / letters;

    private static ManagedClub User => Game.LastUserClub!;

    private DateTime Today => game.CurrentDate;

    /// <summary>All that has been said, and all that has happened, since the last time.</summary>
    public void Check()
    {
        var added = User.messages.Where(message => message.Id >= next).OrderBy(message => message.Id).ToList();
        next = User.MessageCounter;
        foreach (var message in added)
        {
            Count(message);
            CheckFacts(message);
            NoteAbsence(message);
            if (message.TemplateID == MessageID.Chairman_Signs_Player)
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
        CheckRescues();
        CheckYears();
        ReadPages();
    }

    /// <summary>What begins like another letter reads like it. The bare facts don't count.</summary>
    private void Count(Message message)
    {
        if (message.Words.Find(word => !Wordings.IsFact(word)) is not { } first)
            return;
        letters++;
        if (lastRead.TryGetValue(first, out var day) && (message.Date - day).TotalDays < DaysToForget)
            repeats++;
        lastRead[first] = message.Date;
    }

    /// <summary>Of a text that counts as a bare fact nobody asks whether it is so, and therefore it must claim nothing.</summary>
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
