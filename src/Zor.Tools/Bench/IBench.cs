namespace Zor.Tools;

/// <summary>Measures one subject for the verb bench, which finds every class of this kind by itself.</summary>
public interface IBench
{
    IEnumerable<BenchLine> Run();
}
