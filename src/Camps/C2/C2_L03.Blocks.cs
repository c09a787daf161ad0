using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Letters are toy blocks: they spell what happens on a small stage, and everything that flies is caught.
public sealed partial class C2_L03
{
    public Node V4()
    {
        const string buttons = "bagde";
        var written = Text("", 210, 545, 190, 620, 300, Color.Blue, weight: 800);
        var part = new C2_L03_V4 { wrong = "fx:wrong", success = "fx:win", word = written.Get<Label>() };
        part.data = [.. new[] { "bag", "bed", "egg", "dad" }.Select(word => new C2_L03_V4_Data
        {
            sel_Array = [.. word.Select(letter => buttons.IndexOf(letter))],
            guidetxt = $"{string.Join(", ", word.ToCharArray())}. {char.ToUpperInvariant(word[0])}{word[1..]}!",
            sound = Spoken($"{string.Join(", ", word.ToCharArray())}. {word}!"),
            picture = Later(Group(word, -130, 190, 0, 0, Photo(Waits(word), 0, 0, 720), Later("alive", Photo(Alive(word), 0, 0, 720)))),
        })];
        part.sel_btns = [.. SideBySide(buttons.Length, 270).Select((x, i) =>
        {
            var (right, wrong) = (RightMark(230, 230), WrongSign(150));
            var letter = new C2_03_V4_Btn_Sel { idx = i, r_Obj = right, x_Obj = wrong, isdisableR = true, isdisableX = true };
            Group($"{buttons[i]}",
                195 + x, -190, 230, 230,
                new Shape { Color = inks[i].Lighter(.2f), Bottom = inks[i], Radius = 60, Lip = 14, Shadow = 10 },
                new Button(),
                letter, right,
                Text($"{buttons[i]}", 160, 0, 8, 230, 220, Color.White, weight: 800),
                wrong);
            return letter;
        })];
        part.boarderAnim = Group("hurrah", 0, 0, 0, 0, new PopUp(), Pic("🎉", 880, 360, 200), Pic("✨", 545, 370, 170));
        return Scene(part,
        [
            Landscape(new(Place.LivingRoom, Mood.Evening) { Without = Furnishing.Sofa }, 1.3f, 200, 80),
            Friend("mouse", -740, Pose.Point, 1.5f),
            Plank(545, 190, 600, 300),
            Box(-130, 190, 790, 476, 40, "#E8657E", "#B83A5C"),
            .. part.data.Select(d => d.picture),
            written,
            .. part.sel_btns.Select(b => b.Node),
            part.boarderAnim,
        ]);
    }

    static Node Waits(string word) => word switch
    {
        "bag" => View(new(Place.SchoolYard), 1.3f, 0, 60, Pic("🎒", 0, -60, 860)),
        "bed" => View(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.3f, 0, 60,
            Near("wooden bed", 200, -160, 1150),
            Friend("bear", -560, Pose.Stand, 1.5f, -520).Feels(Feeling.Tired)),
        "egg" => View(new(Place.Farm), 1.4f, 0, 60, Pic("🥚", 0, -40, 800)),
        _ => View(new(Place.Garden), 1.4f, 0, 60,
            Friend("dad", 0, Pose.Stand, 1.6f, -700),
            Pic("📰", 0, 90, 760).Floating()),
    };

    // What happens when its word is written.
    static Node Alive(string word) => word switch
    {
        "bag" => View(new(Place.SchoolYard), 1.3f, 0, 60, Friend("teddy", 0, Pose.Wave, 1.3f, -60).Bobs(0, 60, .3f), Pic("🎒", 0, -200, 760)),
        "bed" => View(new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.3f, 0, 60, Friend("bear", 0, Pose.SleepInBed, 1.7f, -420)),
        "egg" => View(new(Place.Farm), 1.4f, 0, 60, Pic("🐣", 0, -40, 860, new PopUp())),
        _ => View(new(Place.Garden), 1.4f, 0, 60, Friend("dad", 0, Pose.Wave, 1.6f, -700).Feels(Feeling.Laughs), Pic("📰", 560, -330, 480).Turned(30).Floating()),
    };

    public Node V8()
    {
        static Node Block(string letter, Color color, float x, float y, Sprite thing)
        {
            Node Toy() => Panel("block", x, y, 220, 220, color, Box(0, 0, 180, 180, 26, color.Lighter(.35f)), Text(letter, 165, 0, 5, 210, 210, weight: 800));
            return Spot(letter, x, y, 220, 220, Toy(), Toy().Bobs(0, 60, .1f), Pic(thing, x + 62, y - 58, 130).Comes(.5f)).Nearer();
        }

        static Node Ball() => Pic("⚽", 285, -270, 190);
        static Node Grapes() => Pic("🍇", 485, -265, 230);
        static Node Dog(Pose does) => Friend("🐶", 90, does, .8f);
        static Node Mouse(Pose does, Sprite holds) => Friend("mouse", -170, does, .62f, 100, holds);
        return Closing(new CardQuizPart().LooksFor(Place.Playground,
            [
                Landscape(new(Place.Playground, Mood.Evening), 1.2f, 0, 70),
                Host(),
                Stroke("M 0 0 C -120 -20 -240 20 -400 0", 50, "#9A6A4C", "#6E4434").At(1000, 60),
                Friend("bear", 860, Pose.Sit, .55f, 70).Feels(Feeling.Happy),
                Friend("🐐", 730, Pose.Stand, 1.1f, -370),
            ],
            [
                Block("A", "#FF8A8A", -400, -240, "🍎"),
                Block("a", "#FFC65C", -400, -15, "🍎"),
                Block("B", "#6DB8FF", -170, -240, "🐻"),
                Block("b", "#8EDB74", -170, -15, "🛏️"),
                Spot("dog", 90, -120, 230, 440, Dog(Pose.Stand), Dog(Pose.Drum).Feels(Feeling.Laughs)).Nearer(),
                Playing("ball", 290, -270, 170, 170, Ball(), Ball().Moves(540, 330, .1f, .5f).Moves(850, 130, .6f, .4f).Turns(-500, .1f, .9f)),
                Playing("mouse", -170, 215, 190, 230, Mouse(Pose.Hold, "🔑"), Mouse(Pose.Eat, "🧀").Feels(Feeling.Yummy)).Nearer(),
                Spot("grapes", 485, -265, 210, 210, Grapes(), Grapes().Moves(500, 130, .1f, .4f).Moves(640, -60, .5f, .3f).Grows(.5f, .5f, .3f).Leaves(1)).Nearer(1.4f, 60),
            ],
            ("Big A, small a. Where is the big letter A?", "A"),
            ("m, m, mouse! Where is she?", "mouse"),
            ("b, b, bed! Find the small letter b.", "b"),
            ("Kick it to Bear!", "ball"),
            ("Throw them! The goat opens its mouth.", "grapes"),
            ("b, b, bear! Where is the big letter B?", "B"),
            ("Boom! Whose drum is this?", "dog"),
            ("a, a, apple! Now find the small letter a.", "a"),
            ("She has a key, and she likes cheese.", "mouse"),
            ("It's blue and white. Throw it and catch it!", "ball")), Grows.Rocket);
    }
}
