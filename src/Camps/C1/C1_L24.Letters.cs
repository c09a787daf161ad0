using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// All twenty-six sing in a choir, each line somewhere else, and play hide and seek on the sand.
public sealed partial class C1_L24
{
    static readonly Vector2[] places = [.. Enumerable.Range(0, 26).Select(i => new Vector2(i < 8 ? -560 + i * 200 : -824 + (i - 8) % 9 * 206, 385 - (i + 1) / 9 * 175))];

    public Node V3()
    {
        var film = new Node("film") { With = { new Backdrop(Place.Theatre) } }.Fill();
        Node[] stages = [.. new Backdrop[] { new(Place.Theatre), new(Place.Station, Mood.Evening), new(Place.Mountains, Mood.Snow), new(Place.Beach) }.Select((place, i) => film.Add(i == 0 ? Landscape(place) : Later(Landscape(place, 1.2f, 0, 60))))];
        // A flat wagon is their stage.
        film.Add(Box(-300, -205, 1240, 230, 30, "#D9A06B", "#A8703F"));
        film.Add(Box(-300, -92, 1290, 40, 16, "#F0C28E", "#C98E5C"));
        film.Add(AsOne(new[] { -780f, -560, -40, 180 }.Select(x => AsOne(Pill("wheel", x, -320, 110, 110, Color.Ink), Pill("hub", x, -320, 44, 44, "#D8DEE8")))));
        Node[] letters = [.. places.Select((_, i) => film.Add(Singer(i, new Springy())))];
        // She does something else with each line.
        var tune = Melody.Named("schoolbell");
        film.Add(new[] { Pose.Dance, Pose.Clap, Pose.PointUp, Pose.Wave }.Index().Aggregate(Friend("mei", 690, Pose.Cheer, 1.05f), (mei, line) => mei.Does(line.Item, tune.Introduction + (line.Index + 1) * tune.PhraseLength)));
        film.Add(new Dancing { beat = tune.Beat });
        film.Add(new AlphabetFilm { letters = letters });
        film.Add(new RowInFront { letters = letters, stages = stages });
        // Who is touched comes down to the front, and shows its thing.
        Node[] inFront = [.. alphabet.Select((a, i) => Later(Group("in front", 0, -205, 0, 0, new PopUp(), Walker((char)('A' + i), 0, 265, 0), Pic(a.Picture, 310, -40, 270).Floating())))];
        Node[] buttons = [.. places.Select((_, i) => Singer(i, new Button()).Sized(1.2f).With(Later("Hi", Group("", 0, 0, 0, 0, new Brings { what = inFront[i] }))))];
        var part = new TotalAlphabetPart
        {
            _vpImg = film,
            _introPanel = Later(new Node("board") { With = { Spotlight(0, 560), buttons, Plank(0, -85, 1960, 50), Friend("mei", -400, Pose.Wave, .66f, -400).FacingRight(), inFront } }.Fill()),
            a_btns = [.. buttons.Select(b => b.Get<Button>()!)],
            a_audios = Spoken(alphabet.Select((a, i) => $"{(char)('A' + i)}! {a.Word}!")),
        };
        return On(Place.Theatre, Scene(part, new StageFilm { picture = film, sound = AlphabetFilm.Music }, film, part._introPanel));
    }

    static Node Singer(int i, IPiece does) => Group($"{(char)('A' + i)}", places[i].X, places[i].Y, 180, 172,
        new Shape { Color = Color.Clear },
        does,
        Pic($"walking letter {(char)('A' + i)}", 0, 0, 235).Floating());

    // They look round: three letters with their things on every page. Who is found plays with it.
    public Node V7()
    {
        static Node Has(char letter, float x, Sprite thing, params IEnumerable<IPiece?> plays) =>
            Spot($"{letter}", x, -50, 440, 740, AsOne(Walker(letter, x, 430), Pic(thing, x, 245, 250).Floating()), plays.Any() ? plays : [Walker(letter, x, 430)]);
        static Node Up(char letter, float x) => Walker(letter, x, 470).Bobs(0, 60, .2f).Bobs(0, 60, 1);
        return AskOnPages(Place.Beach, "mei",
            new("S is for sun. Where is the S?", "S", View(Place.Beach, 1.2f, Mood.Day,
                Has('F', -620, "🐟"), Has('S', 0, "☀️", Up('S', 0), Pic("☀️", 0, 300, 430).Floating().Turns(90, .1f, 1.5f)), Has('K', 620, "🪁"))),
            new("U is for umbrella. Where is the U?", "U", View(Place.Park, 1.5f, Mood.Rain,
                Has('U', -580, "☂️", Walker('U', -580, 430), Pic("☂️", -580, 260, 560).Floating(), Pic("💧", -400, 440, 110).Floating().Moves(-360, -260, .1f, .7f),
                    Pic("💧", -780, 460, 110).Floating().Moves(-820, -260, .4f, .7f)), Has('A', 40, "🍎"), Has('W', 650, "🫗"))),
            new("A is for apple. Find the A.", "A", View(Place.Farm, 1.3f, Mood.Day,
                Has('B', -620, "⚽"), Has('S', 0, "one sock"), Has('A', 580, "🍎", Up('A', 580), Pic("🍎", 580, 250, 300).Floating().Wobbles(10, .2f).Wobbles(10, 1)))),
            new("B is for ball. Find the B.", "B", View(Place.Playground, 1.7f, Mood.Day,
                Has('F', -640, "🐟"), Has('B', -40, "⚽", Up('B', -40), Pic("⚽", -40, 300, 300).Floating().Bobs(0, 110, .1f, .35f).Bobs(0, 110, .8f, .35f)), Has('T', 640, "🚂"))),
            new("K is for kite. Find the K.", "K", View(Place.Hills, 1.2f, Mood.Evening,
                Has('K', -560, "🪁", AsOne(Walker('K', -560, 430, -250), Cord(Color.White, 8, new(-370, -170), new(-330, 260)), Pic("🪁", -320, 320, 360).Floating()).Moves(120, 60, .1f, 1.4f)), Has('U', 80, "☂️"), Has('D', 680, "🐶"))),
            new("And who is asleep? Z! Wake him up.", "Z", View(Place.Beach, 1.5f, Mood.Day,
                Has('A', -640, "🍎"),
                Spot("Z", 40, -190, 620, 460, AsOne(Asleep(40, -210, 400)), Walker('Z', 40, 560).Bobs(0, 90, .2f).Bobs(0, 90, 1), Pic("nightcap", 300, -300, 260).Comes(.1f)),
                Has('B', 680, "⚽"))),
            new("What letter is it? F! Touch it.", "F", View(Place.Sea, 1.3f, Mood.Evening, InTheWater(-330),
                Has('W', -640, "🫗"), Has('S', 0, "☀️"), Has('F', 600, "🐟", Walker('F', 600, 430), Pic("🐟", 600, 240, 360).Floating().Wobbles(14, .1f).Wobbles(14, .7f), Pic("💦", 860, 200, 190).Floating()))),
            new("W is for water. Where is the W?", "W", View(Place.Garden, 1.6f, Mood.Day, Friend("🦀", -330, Pose.Wave, .5f, -420),
                Has('K', -660, "🪁"), Has('W', 20, "🫗", Up('W', 20), Pic("🫗", 40, 330, 300).Floating(), Pic("💦", -200, 200, 260).Floating().Comes(.3f), Pic("💦", 240, 200, 260).Floating().Mirrored().Comes(.5f)), Has('F', 660, "🐟"))));
    }
}

/// <summary>Only the letters of the line that is sung are there, and large: some on a wagon, and the others before it.</summary>
public sealed class RowInFront : Component
{
    const int Row = 7, Behind = 4;

    public Node[] letters = [], stages = [];

    protected override void OnFrame()
    {
        var row = Math.Max(0, letters.Count(letter => letter.Active) - 1) / Row;
        stages.ShowOnly(row);
        foreach (var (i, letter) in letters.Index())
        {
            var column = i % Row;
            letter.Position = column < Behind ? new(-760 + column * 305, 125) : new(-608 + (column - Behind) * 305, -185);
            letter.Scale = new(1.75f);
            letter.Opacity = i / Row == row ? 1 : 0;
        }
    }
}
