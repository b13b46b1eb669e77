namespace Zor.World;

/// <summary>A player wants a new contract. If the user promises him one, the player later checks whether he has got it.</summary>
public abstract class ContractRequestEvent : PlayerEvent
{
    protected const int CheckPromiseKept = 1;
    protected const int DaysToSign = 4;
    private const int Entry = 0;
    private const int Refusal = 2;
    private const int MonthsOfAGrudge = 2;

    /// <summary>The user is reminded a month before contracts end, and has a week from then on.</summary>
    private const int DaysToLookElsewhere = 23;

    internal override bool IsSettled => HasNewContract;

    /// <summary>Whether the player has a reason to wait for his contract even if he is not content.</summary>
    protected abstract bool HasReasonToWait { get; }

    /// <summary>Whoever is leaving needs no new contract any more.</summary>
    internal override bool IsAboutSquad(List<int> squad) => base.IsAboutSquad(squad) && PlayerActionRules.CanTalk(Player);

    public override TextKey? FindObstacle(int option) => option == 0 ? ContractTalks.FindLackOfMoney(Player) : null;

    protected override IEnumerable<Node> CreateNodes() =>
        [
            new OptionsNode(Entry, TriggerPoint.PreMatch, this, Decide, Ignored),
            new PromiseNode(CheckPromiseKept, TriggerPoint.NewDay, CheckPromise),
        ];

    /// <summary>How the player reacts to the offer of talks at once; depends on a random number from 0 to 99.</summary>
    protected abstract (PlayerResponse Response, int Morale) PromiseNow(int roll);

    /// <summary>
    /// The day by which a player who agrees to wait must have a contract: early enough for him to look for another club, but never before
    /// the user has had time for the talks.
    /// </summary>
    protected virtual DateTime EndOfPatience =>
        TimeDateHelpers.Later(Player.Contract.ExpiryDate.AddDays(-DaysToLookElsewhere), Today.AddDays(DaysToSign));

    protected abstract void Refuse();

    protected abstract void Ignored();

    /// <summary>Called when the player has signed a new contract. That keeps the promise, whatever the contract says.</summary>
    protected abstract void KeepPromise();

    /// <summary>Called when the time is over and the player has no new contract.</summary>
    protected abstract void EvaluatePromise();

    protected virtual void Decide(int option)
    {
        HasPromised = option != Refusal;
        switch (option)
        {
            case 0:
                Take(PromiseNow(Roll()));
                Shell.Current.ShowModal(GameModal.ContractTalks, PlayerID);
                Wait(Today.AddDays(DaysToSign));
                break;
            case 1:
                Take(PromiseInYear(Roll()));
                Wait(EndOfPatience);
                break;
            default:
                Refuse();
                break;
        }
    }

    protected void Wait(DateTime until)
    {
        TimeOutDate = until;
        ChangeNode(CheckPromiseKept);
    }

    protected void Punish()
    {
        AddPlayerInboxResponse(PlayerResponse.BrokePromise);
        AlterMorale(-2, Today.AddMonths(MonthsOfAGrudge));
        CountBrokenPromise();
    }

    /// <summary>How the player reacts when he has to wait for his contract.</summary>
    private (PlayerResponse, int) PromiseInYear(int roll)
    {
        bool isPatient = roll switch
        {
            <= 30 => HasReasonToWait || IsContent,
            <= 70 => IsAmbitious,
            _ => IsContent,
        };
        return isPatient ? (PlayerResponse.Happy, 1) : (PlayerResponse.Unhappy, -1);
    }

    private void CheckPromise()
    {
        if (HasNewContract)
            KeepPromise();
        else if (Today >= TimeOutDate)
            EvaluatePromise();
        else
            return;
        ConcludeEvent();
    }
}
