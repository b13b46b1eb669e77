using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A heading, a paragraph and a button in each language, drawn with the game's own fonts only.</summary>
public sealed class LanguagesPage : IGalleryPage
{
    private static readonly Dictionary<string, (string Heading, string Paragraph, string Button)> Samples = new()
    {
        ["en_EN"] = (
            "Match statistics",
            "The match starts at 17:30. Two players are injured, so the coach needs a new line-up.",
            "Continue"
        ),
        ["ar_EG"] = ("إحصائيات المباراة", "تبدأ المباراة الساعة 17:30. هناك لاعبان مصابان، لذلك يحتاج المدرب إلى تشكيلة جديدة.", "متابعة"),
        ["es_ES"] = (
            "Estadísticas del partido",
            "El partido empieza a las 17:30. Hay dos jugadores lesionados, así que el entrenador necesita una nueva alineación.",
            "Continuar"
        ),
        ["fr_FR"] = (
            "Statistiques du match",
            "Le match commence à 17 h 30. Deux joueurs sont blessés : l’entraîneur doit revoir sa composition.",
            "Continuer"
        ),
        ["de_DE"] = (
            "Spielstatistik",
            "Das Spiel beginnt um 17:30 Uhr. Zwei Spieler sind verletzt, der Trainer braucht eine neue Aufstellung.",
            "Weiter"
        ),
        ["id_ID"] = (
            "Statistik pertandingan",
            "Pertandingan dimulai pukul 17.30. Dua pemain cedera, jadi pelatih perlu susunan baru.",
            "Lanjutkan"
        ),
        ["it_IT"] = (
            "Statistiche della partita",
            "La partita inizia alle 17:30. Due giocatori sono infortunati, quindi l’allenatore deve cambiare formazione.",
            "Continua"
        ),
        ["nl_NL"] = (
            "Wedstrijdstatistieken",
            "De wedstrijd begint om 17.30 uur. Twee spelers zijn geblesseerd, dus de trainer heeft een nieuwe opstelling nodig.",
            "Doorgaan"
        ),
        ["pt_PT"] = (
            "Estatísticas do jogo",
            "O jogo começa às 17h30. Há dois jogadores lesionados, por isso o treinador precisa de um novo onze.",
            "Continuar"
        ),
        ["tr_TR"] = (
            "Maç istatistikleri",
            "Maç 17.30’da başlıyor. İki oyuncu sakat, teknik direktörün yeni bir ilk on bire ihtiyacı var.",
            "İlerle"
        ),
        ["ja_JP"] = ("試合の記録", "試合は17時30分に始まります。選手が二人負傷しているため、監督は新しい布陣を考えます。", "続ける"),
        ["ko_KR"] = ("경기 통계", "경기는 17시 30분에 시작합니다. 선수 두 명이 부상이라 감독은 새로운 선발 명단이 필요합니다.", "계속"),
        ["ru_RU"] = (
            "Статистика матча",
            "Матч начинается в 17:30. Два игрока травмированы, поэтому тренеру нужен новый состав.",
            "Продолжить"
        ),
        ["th_TH"] = ("สถิติการแข่งขัน", "การแข่งขันเริ่มเวลา 17:30 น. ผู้เล่นสองคนบาดเจ็บ โค้ชจึงต้องจัดทีมใหม่", "ดำเนินการต่อ"),
        ["ms_MY"] = (
            "Statistik perlawanan",
            "Perlawanan bermula pada pukul 17:30. Dua pemain cedera, jadi jurulatih memerlukan barisan baharu.",
            "Teruskan"
        ),
        ["pl_PL"] = (
            "Statystyki meczu",
            "Mecz zaczyna się o 17:30. Dwóch zawodników jest kontuzjowanych, więc trener potrzebuje nowego składu.",
            "Dalej"
        ),
        ["el_GR"] = (
            "Στατιστικά αγώνα",
            "Ο αγώνας αρχίζει στις 17:30. Δύο παίκτες είναι τραυματίες, οπότε ο προπονητής χρειάζεται νέα ενδεκάδα.",
            "Συνέχεια"
        ),
        ["pt_BR"] = (
            "Estatísticas da partida",
            "O jogo começa às 17h30. Dois jogadores estão machucados, então o técnico precisa de uma nova escalação.",
            "Continuar"
        ),
    };

    public string Name => "Languages";

    public int Order => 47;

    public Control Wide() => Page(4);

    public Control Compact() => new ScrollViewer { Content = Page(2) };

    private static Grid Page(int columns) =>
        Pose.Page([
            .. Constants
                .AVAILABLE_LANGUAGES.Chunk((Constants.AVAILABLE_LANGUAGES.Count + columns - 1) / columns)
                .Select(column => column.Select(language => Sample(language.Key, language.Value)).ToArray<Control>()),
        ]);

    private static Border Sample(string code, string name)
    {
        var (heading, paragraph, button) = Samples[code];
        var next = Pose.Button(button, "small");
        next.HorizontalAlignment = HorizontalAlignment.Left;
        var box = Pose.Box(name, Pose.Text(Translation.Upper(heading, code), "caption"), Pose.Text(paragraph, "wrap"), next);
        if (Translation.RTLlanguages.Contains(code))
            box.FlowDirection = FlowDirection.RightToLeft;
        return box;
    }
}
