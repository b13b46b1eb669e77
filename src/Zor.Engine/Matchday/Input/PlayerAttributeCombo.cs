namespace ME;

/// <summary>A weighted mean over several attributes of one player.</summary>
public sealed class PlayerAttributeCombo
{
    public float comboTotalValue;
    public float comboTotalWeight;

    public void Add(PlayerAttribute attr, float weight) => Add(attr.value, weight);

    public void Add(float value, float weight)
    {
        comboTotalValue += value * weight;
        comboTotalWeight += weight;
    }

    public void AddBest(PlayerAttribute attr1, PlayerAttribute attr2, float weight) => AddBest(attr1, attr2.value, weight);

    public void AddBest(PlayerAttribute attr, float value, float weight) => Add(MathF.Max(attr.value, value), weight);

    public void AddAverage(PlayerAttribute attr1, PlayerAttribute attr2, float weight) => Add((attr1.value + attr2.value) * 0.5f, weight);

    public void AddInverse(PlayerAttribute attr, float weight) => Add(1f - attr.value, weight);

    public float GetComboResult() => comboTotalWeight == 0f ? 0f : comboTotalValue / comboTotalWeight;

    public void Reset()
    {
        comboTotalValue = 0f;
        comboTotalWeight = 0f;
    }
}
