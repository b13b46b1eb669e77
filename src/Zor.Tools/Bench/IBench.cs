namespace Zor.Tools;

/// <summary>Measures one part of the game. The command "bench" finds all classes that implement this.</summary>
public interface IBench
{
    IEnumerable<BenchLine> Run();
}
