namespace Zor.Desktop;

/// <summary>The outline of a head of hair.</summary>
enum Hairdo
{
    None,
    Short,
    Full,
    Long,
    Afro,
    Ridge,
    Tail,
}
