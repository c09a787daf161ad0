using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// All twenty-six sing in a choir, and play hide and seek on the sand.
public sealed partial class C1_L24
{
    static readonly Vector2[] places = [.. Enumerable.Range(0, 26).Select(i => new Vector2(-800 + i % 7 * 190 + (i > 20 ? 190 : 0), 325 - i / 7 * 178))];

    public Node V3()
    {
        var film = new Node("film") { With = { new Backdrop(Place.Theatre), Stairs() } }.Fill();
        Node[] letters = [.. places.Select((_, i) => film.Add(Singer(i, new Springy())))];
        // She does something else with each line.
        var tune = Melody.Named("schoolbell");
        film.Add(new[] { Pose.Dance, Pose.Clap, Pose.PointUp, Pose.Wave }.Index().Aggregate(Friend("mei", 690, Pose.Cheer, 1.05f), (mei, line) => mei.Does(line.Item, tune.Introduction + (line.Index + 1) * tune.PhraseLength)));
        film.Add(new Dancing { beat = tune.Beat });
        film.Add(new AlphabetFilm { letters = letters });
        Node[] buttons = [.. places.Select((_, i) => Singer(i, new Button()).With(Later("Hi", Group("", 0, 0, 164, 160, new PopUp(), Oval(-95, -20, 130, 130, Color.White), Pic(alphabet[i].Picture, -95, -20, 104)))))];
        var part = new TotalAlphabetPart
        {
            _vpImg = film,
            _introPanel = Later(new Node("board") { With = { Stairs(), buttons, Friend("mei", 690, Pose.Point, 1.05f) } }.Fill()),
            a_btns = [.. buttons.Select(b => b.Get<Button>()!)],
            a_audios = Spoken(alphabet.Select((a, i) => $"{(char)('A' + i)}! {a.Word}!")),
        };
        return On(Place.Theatre, Scene(part, new StageFilm { picture = film, sound = AlphabetFilm.Music }, film, part._introPanel));
    }

    static Node Singer(int i, IPiece does) => Group($"{(char)('A' + i)}", places[i].X, places[i].Y, 180, 172,
        new Shape { Color = Color.Clear },
        does,
        Pic($"walking letter {(char)('A' + i)}", 0, 0, 235).Floating());

    static IEnumerable<Node> Stairs() => Enumerable.Range(0, 4).Select(row => Plank(-230, 325 - row * 178 - 118, 1380 - (row == 3 ? 300 : 0), 60));

    // One sees them from above: each lies on the sand before its own thing, and jumps up when it is found.
    public Node V7()
    {
        (char Letter, float X, float Y, Sprite Behind, string Line)[] hidden =
        [
            ('S', -710, 170, "☀️", "S is for sun. Where is the S?"),
            ('B', -330, -190, "⚽", "B is for ball. Find the B."),
            ('F', -260, 190, "🐟", "What letter is it? F! Touch it."),
            ('U', 130, -170, "☂️", "U is for umbrella. Where is the U?"),
            ('K', 220, 200, "🪁", "K is for kite. Find the K."),
            ('W', 700, 190, "🫗", "W is for water. Where is the W?"),
            ('A', -710, -190, "🍎", "A is for apple. Find the A."),
            ('Z', 700, -180, "💤", "And who is asleep? Z! Wake him up."),
        ];
        Node[] letters = [.. hidden.Select(h =>
        {
            var letter = Pic($"walking letter {h.Letter}", h.Letter == 'Z' ? 0 : 50, 0, 300).Floating();
            if (h.Letter == 'Z') letter.Angle = 90;
            var mark = RightMark(290, 300);
            mark.Add(new FoundOut { Who = letter, Wakes = h.Letter == 'Z' });
            return Group($"{h.Letter}", h.X, h.Y, 290, 300,
                new Shape { Color = Color.Clear },
                mark,
                h.Letter == 'Z' ? Pic(h.Behind, 120, 140, 130).Floating() : Pic(h.Behind, -118, 20, 230).Floating(),
                letter,
                WrongSign(150));
        })];
        var part = new CardQuizPart { cardTransList = letters, cards = [.. hidden.Select(h => new Card { _identifier = $"{h.Letter}" })] };
        part.problems = [.. hidden.Select((_, i) => hidden[i * 3 % 8]).Select(h => Ask(h.Line, $"{h.Letter}"))];
        return Scene(part,
        [
            Landscape(new(Place.Beach), 2.4f, 0, 740),
            Towel(720, -190, "#FF8FA3"), Towel(-300, 190, "#7FD0FF"), Towel(-740, -200, "#FFD56A"),
            Friend("🦀", 460, Pose.Wave, .5f, -60).Floating(),
            .. letters,
        ]);
    }

    static Node Towel(float x, float y, Color colour) => AsOne(
    [
        Box(x, y, 400, 330, 24, colour, colour.Darker(.08f)),
        .. SideBySide(3, 120).Select(at => Box(x + at, y, 40, 330, 0, "#FFFFFFC0")),
    ]);
}
