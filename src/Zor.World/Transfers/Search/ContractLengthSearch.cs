namespace Zor.World;

/// <summary>The number of months and the text for each <see cref="ContractSearchEnquiry"/>.</summary>
public static class ContractLengthSearch
{
    public const int anyIndex = 4;

    private const int NoLimit = int.MaxValue;

    private static readonly int[] sliderToMonthMap = [6, 12, 18, 24, NoLimit];

    public static int GetMonthsFromSliderValue(int value) => value < sliderToMonthMap.Length ? sliderToMonthMap[value] : NoLimit;

    public static string GetContractSearchStringFromSliderVal(int value) =>
        GetContractSearchStringFromMonths(GetMonthsFromSliderValue(value));

    public static string GetContractSearchStringFromMonths(int value) =>
        value == NoLimit
            ? Translation.GetText("any-limit")
            : Translation.GetText("contract-expiry-x-months", ("x", value.ToString(AppState.Culture)));
}
