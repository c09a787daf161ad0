using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The ship is loaded, loses everything, and comes up again.
public sealed partial class C3_L20
{
    // Behind each of its windows is room for one thing.
    public Node V3()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("anchor", PictureOf("anchor"), "Let's load the ship! First the anchor. Look!"),
            ("box", "📦", "Now the box. It goes on its shadow."),
            ("water", "🪣", "We need water. Bring the bucket!"),
            ("canoe", PictureOf("canoe"), "The canoe comes with us, too."), ("guitar", "🎸", "And my guitar! We want to sing."),
        ];
        var part = new C3_L20_V3 { intersectionNo = 3 };
        Tell(part,
        [
            "This is our ship. It's new!",
            "I'm the captain. We want to go to an island.",
            "But look! Our things are on the beach.",
            .. things.Select(t => t.Line),
        ]);
        static Node Beach(float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(new(Place.Beach), zoom, x, y, with);
        part.introPanel = new Node("told")
        {
            With =
            {
                Beach(1.5f, -200, 120,
                    Pic("big ship", 240, 130, 1100).Floating(),
                    Pic("🎀", -190, 60, 230).Floating(),
                    Friend("bear", -620, Pose.Cheer, 1.1f, -420).Feels(Feeling.Proud)),
                // He has it on his hat already.
                Later(Beach(1.6f, 200, 20,
                    Pic("🏝️", 560, 130, 330).Floating(),
                    Friend(Captain, -120, Pose.PointUp, 1.5f, -620).FacingRight(),
                    Friend("bear", -760, Pose.Clap, .9f, -390).Looks(8, -4))),
                // The crab can play already.
                Later(Beach(1.5f, 0, 200,
                    Pic("big ship", 330, 330, 460).Floating(),
                    Pic("⚓", -420, -160, 330).Turned(20),
                    Pic("📦", -90, -240, 300),
                    Pic("canoe", 240, -90, 420),
                    Pic("🪣", 300, -300, 230),
                    Pic("🎸", 640, -200, 400),
                    Friend("🦀", 800, Pose.Dance, .7f, -390),
                    Friend("bear", -760, Pose.Head, 1, -400).Feels(Feeling.Surprised))),
            },
        }.Fill();
        static Vector2 Room(int i) => new(-480 + i * 240, 120);
        part.slotItems = [.. things.Select(t => Group("shadow", 0, 0, 200, 200, Oval(0, 0, 196, 196, "#BFE8FF", "#8ACBF5"), ShadowOf(t.Picture, 150).Floating()))];
        Node[] items = [.. things.Select((t, i) => DropQuiz.Lying(t.Picture, i, -480 + (i * 2 + 1) % 5 * 240, -255, 200))];
        part.quizPanel = Later(new Node("harbour")
        {
            With =
            {
                Landscape(new(Place.Beach), 1.3f, 0, 40),
                Box(-330, 360, 120, 190, 20, "#FF6B7E", "#D9304E"),
                Box(-120, 360, 120, 190, 20, "#FF6B7E", "#D9304E"),
                Box(60, 290, 1100, 110, 26, "#FFFFFF", "#CCD2EA"),
                Outline.Stretched("M 0 0 L 100 0 L 92 88 Q 90 100 82 100 L 18 100 Q 10 100 8 88 Z", 0, 90, 1640, 330, "#F0415F"),
                Box(0, 240, 1660, 40, 16, "#FFFFFF", "#DDE6F5"),
                things.Select((t, i) => Group($"place of {t.Name}",
                    Room(i).X, Room(i).Y, 210, 210, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i },
                    Oval(0, 0, 226, 226, "#FFFFFF", "#C3CCE4"),
                    Oval(0, 0, 196, 196, "#BFE8FF", "#8ACBF5"),
                    Pic(t.Picture, 0, 0, 180).Floating(),
                    part.slotItems[i])),
                Near("swell", -420, -80, 900),
                Near("swell", 420, -80, 900),
                Near("swell", 0, -85, 900),
                Friend(Captain, -810, Pose.Wave, .7f, -390), Friend("bear", 810, Pose.Cheer, .72f, -390), items,
            },
        }.Fill());
        (part.firstTutorialTarget, part.secondTutorialTarget) = (items[0][0], part.slotItems[0]);
        return On(Place.Beach,
            Scene(part, new DragDropPart(), part.introPanel, part.quizPanel, part.wrongSign = WrongSign(140), part.cursorObj = Later(Finger())));
    }

    public Node V7()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("canoe", PictureOf("canoe"), "Look! Our things are in the water! Get the canoe."),
            ("captain", PictureOf("captain"), "Where is the captain? Get him out of the water!"),
            ("anchor", PictureOf("anchor"), "The anchor! It's heavy. Quick!"),
            ("suitcase", "🧳", "Somebody's suitcase is wet. Get it!"), ("octopus", "octopus", "Who is that, with eight arms? Get him, too!"),
        ];
        int[] order = [1, 3, 0, 4, 2];
        var part = new C3_L20_V7 { intersectionNo = things.Length };
        part.problems = [.. order.Select(i => Ask(things[i].Line, $"{i}")), Ask("Can you swim, Octopus? Yes! Put him back into the water.", "4")];
        // Who is in the water is wet up to the tummy.
        part.itemsList = [.. things.Select((t, i) => Group(t.Name,
            -290 + i * 262, i % 2 == 0 ? -240 : -50, 270, 260,
            new Shape { Color = Color.Clear },
            Named("normal", AsOne(Pic(t.Picture, 0, 20, 260).Floating(), Swell(0, -80, 380))),
            Later("right", Group("", 0, 0, 260, 250, new PopUp(), Pic("🛟", 0, -30, 300).Floating(), Pic(t.Picture, 0, 40, 220).Floating()))).Calls(part.ClickItem, i))];
        // With every mistake it sinks deeper.
        part.shipObject = Group("ship", -560, 130, 640, 700, Enumerable.Range(0, part.wrongClickMaxCount + 1).Select(hits =>
        {
            var look = Group($"hits {hits}", 0, 0, 640, 700,
                Pic("big ship", 0, 40 - hits * 60, 620).Turned(hits * -4).Floating(),
                AsOne(Enumerable.Range(0, hits).Select(i => Pic("💦", (i - (hits - 1) / 2f) * 105, -80 + i % 2 * 40, 120).Floating())));
            return hits == 0 ? look : Later(look);
        }));
        part.shipObject.Touchable = false;
        part.tryAgainPanel = Later(Cover("try again",
            Color.Ink.Fade(.4f),
            Panel("board", 0, 60, 1000, 520,
                Color.White,
                new PopUp(),
                Text("You sank the ship! Please try again.", 74, 0, 90, 900, 240, weight: 800),
                TextButton("again", "Again!", 0, -130, 400, 150, Color.Green, part.ClickTryAgain))));
        return On(Place.Sea,
            Scene(part,
            [
                Landscape(new(Place.Sea, Mood.Rain), 1.4f, 0, 200),
                Waves(Mood.Rain, 120),
                Pic("🏝️", 720, 190, 460).Floating(),
                Friend("pip", 560, Pose.Shout, .5f, 60).Floating(),
                part.shipObject,
                Waves(Mood.Rain, -20),
                .. part.itemsList,
                part.wrongSign = WrongSign(160),
                part.tryAgainPanel,
            ]));
    }

    // Half of them are on the sea, and half of them are in it. With each answer the storm goes, and the ship comes up.
    public Node V8()
    {
        var part = new C3_L20_V8 { rightMaxCountPerQuestion = 3 };
        static Node Sails(string name, Sprite picture, float x, float y, float size) => Playing(name,
            picture, x, y, size,
            boat => boat.Wobbles(8, 0).Wobbles(8, .8f));
        static Node Swims(string name, Sprite picture, float x, float y, float size) => Playing(name,
            picture, x, y, size,
            fish => fish.Moves(x - 70, y + 40, 0, .5f).Moves(x, y, .7f, .5f),
            Pic("🫧", x, y + size * .6f, 120).Comes(.2f).Moves(x, y + size * .9f, .3f, .8f));
        // Only its chimneys are seen at first.
        static Node Rising(params IEnumerable<IPiece?> with) => AsOne([new CutAway { Form = "M -960 -60 H 960 V 600 H -960 Z" }, .. Enumerable.Range(0, 11).Select(i =>
            Named("rising ship", Pic("big ship", 330, -60 + i * 24, 440).Turned(10 - i).Floating()).With(answer: i)), .. with]);
        var scene = part.LooksFor(Place.Sea,
            [
                .. new[] { (Mood.Rain, 0), (Mood.Day, 4), (Mood.Evening, 8) }.Select(now => Named("weather", AsOne(
                    Landscape(new(Place.Sea, now.Item1), 1.4f, 0, 200),
                    Group("deep", 0, -240, 1960, 640, new Picture("scenery/open sea") { KeepAspect = false, Touchable = false, Color = Light(now.Item1) }))).With(answer: now.Item2)),
                Pic("🪨", -770, 0, 380).Floating(),
                Friend("fox", -770, Pose.Point, .55f, 90).Floating(),
            ],
            [
                Playing("island", PictureOf("island"),
                    780, 190, 350,
                    island => island,
                    Friend("🐒", 840, Pose.Cheer, .33f, 90).Floating().Comes(.1f)),
                Playing("ship", 330, 160, 400, 300, Rising(), Rising(Pic("🎶", 500, 370, 130).Comes(.1f))),
                Sails("yacht", "🛥️", -10, 130, 260),
                Sails("canoe", PictureOf("canoe"), -330, 90, 270),
                // He holds his breath.
                Playing("captain", -60, -150, 260, 260,
                    AsOne(Pic("captain", -60, -160, 260).Floating(), Pic("🫧", 40, -30, 90).Floating()),
                    Pic("captain", -60, -160, 260).Floating().Moves(-60, -60, .1f, .5f),
                    Pic("🛟", -60, -235, 230).Comes(.1f).Moves(-60, -135, .1f, .5f)),
                Swims("octopus", "octopus", -360, -220, 280),
                Swims("fish", "🐠", 220, -250, 230),
                Swims("whale", "🐳", 510, -170, 340),
                Playing("anchor", PictureOf("anchor"),
                    820, -200, 270,
                    anchor => anchor.Moves(820, -60, 0, .4f).Moves(820, -200, .6f, .3f)),
            ],
            ("Which three boats can carry us?", "ship,canoe,yacht"),
            ("They have no feet, but they can swim. Find three!", "octopus,fish,whale"),
            ("The captain wants his ship and its anchor.", "captain,ship,anchor"),
            ("I can see an island, a canoe and a fish.", "island,canoe,fish"),
            ("Octopus has an anchor for the yacht.", "octopus,anchor,yacht"),
            ("They all live in the ocean. Find three friends.", "octopus,fish,whale"),
            ("Where is the captain? On an island, with a whale!", "captain,island,whale"),
            ("Let's go across the ocean! What can we take?", "ship,canoe,yacht"),
            ("The captain is in a canoe. Throw him the anchor!", "anchor,captain,canoe"),
            ("A ship, an island, and eight arms that wave!", "ship,island,octopus"));
        scene.Add(part.wrongSign = WrongSign(150));
        return WithCounter(scene, part, IntoTheSun()).Ends("fox", "The wind is good, and there is no hole. Goodbye!");
    }

    static Node IntoTheSun() => Ocean(Mood.Evening, 0,
        new Confetti(),
        Pic("soft light", 60, 160, 1500).Floating(),
        Ship(40, -80, 860),
        Friend("fox", -200, Pose.Wave, .7f, -10).Floating().Feels(Feeling.Happy),
        Friend("bear", 160, Pose.PlayTheGuitar, .62f, 105).Floating(),
        Friend("pip", 350, Pose.Wave, .7f, -10).Floating(),
        Octopus.Swims(-640, -190, .7f, .4f, .6f, .8f, 1, 1.2f, 1.4f, 1.6f).Looking("glad"),
        Swell(-640, -330, 620),
        Friend("🐒", 800, Pose.Wave, .5f, -200).Floating());
}
