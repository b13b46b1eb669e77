namespace Zor.World;

/// <summary>A player wants a new contract. Whoever promises him one is reminded of it.</summary>
public abstract class ContractRequestEvent : PlayerEvent
{
    protected const int CheckPromiseKept = 1;
    protected const int DaysToSign = 4;
    private const int Entry = 0;
    private const int Refusal = 2;
    private const int MonthsOfAGrudge = 2;
    private const int DaysToLookElsewhere = 30;

    /// <summary>What lets him wait for his contract, even if he is not content.</summary>
    protected abstract bool HasReasonToWait { get; }

    protected override IEnumerable<Node> CreateNodes() =>
        [
            new OptionsNode(Entry, TriggerPoint.PreMatch, this, Decide, StaySilent),
            new PromiseNode(CheckPromiseKept, TriggerPoint.NewDay, CheckPromise),
        ];

    /// <summary>How he takes the offer of talks at once, by a number from 0 to 99.</summary>
    protected abstract (PlayerResponse Response, int Morale) PromiseNow(int roll);

    /// <summary>By when he has signed if the user keeps his word and lets him wait; early enough for him to look elsewhere.</summary>
    protected virtual DateTime EndOfPatience => Player.Contract.ExpiryDate.AddDays(-DaysToLookElsewhere);

    protected abstract void Refuse();

    protected abstract void Ignored();

    /// <summary>He has signed a new contract, which is what he was promised, whatever stands in it.</summary>
    protected abstract void KeepPromise();

    /// <summary>The day has come, and he has signed nothing.</summary>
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

    /// <summary>Whoever has signed meanwhile has had his answer.</summary>
    private void StaySilent()
    {
        if (HasNewContract)
            ConcludeEvent();
        else
            Ignored();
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

    /// <summary>How he takes it that he must wait.</summary>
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
