namespace Zor.World;

/// <summary>In contract talks each year more or less than demanded costs half a point of patience.</summary>
public sealed class ContractLengthRule() : TuningRule<ContractLengthData>("ContractLengthData")
{
    private const int LongestContract = 5;

    protected override void Test(ContractLengthData table)
    {
        for (int demanded = 1; demanded <= LongestContract; demanded++)
        {
            Expect(table.Data.Count(entry => entry.ID == demanded) == 1, $"length {demanded}", $"does not stand there once");
            for (int offered = 1; offered <= LongestContract; offered++)
            {
                double due = Math.Abs(demanded - offered) / 2.0,
                    cost = table.GetModifier(demanded, offered);
                Expect(cost == due, $"length {demanded}", $"costs {cost} for {offered} years and not {due}");
            }
        }
    }
}
