namespace Zor.World;

/// <summary>Answers what users ask.</summary>
public interface ISupportDesk
{
    string Answer(string question);
}
