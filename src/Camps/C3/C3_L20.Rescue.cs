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
                    Pic("big ship", 240, 210, 900).Floating(),
                    Swell(240, -110, 1150),
                    Pic("🎀", -150, 120, 250).Floating(),
                    Friend("bear", -620, Pose.Cheer, 1.1f, -420).Feels(Feeling.Proud)),
                // He has it on his hat already.
                Later(Beach(1.6f, 200, 20,
                    Pic("🏝️", 560, 100, 460).Floating(),
                    Friend(Captain, -100, Pose.Point, 1.15f, -440).FacingRight(),
                    Friend("bear", -640, Pose.Clap, 1.05f, -410).Looks(8, -4))),
                // The crab can play already.
                Later(Beach(1.5f, 0, 200,
                    Pic("big ship", 330, 240, 460).Floating(),
                    Swell(330, 75, 600),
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
        Node[] items = [.. things.Select((t, i) => DropQuiz.Lying(t.Picture, i, -480 + (i * 2 + 1) % 5 * 240, -245, 232))];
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
        static Vector2 Places(int i) => new(-430 + i * 300, i % 2 == 0 ? -290 : -90);
        // Who is in the water is wet up to the tummy, and is pulled onto Pip's raft.
        part.itemsList = [.. things.Select((t, i) => Group(t.Name,
            Places(i).X, Places(i).Y, 330, 300,
            new Shape { Color = Color.Clear },
            Named("normal", AsOne(t.Name == "anchor" ? Pic("🪨", 0, -70, 330).Floating() : null, Pic(t.Picture, 0, t.Name == "anchor" ? 50 : 20, 340).Floating(), Swell(0, -105, 480))),
            Later("right", t.Name == "octopus"
                ? Group("", 0, 0, 330, 320, new PopUp(), Pic("🛟", 0, -30, 370).Floating(), Pic(t.Picture, 0, 50, 290).Floating())
                : AsOne(
                    Pic(t.Picture, 0, 20, 300).Floating().Moves(-20 + i * 210 - Places(i).X, 235 - Places(i).Y, 0, .4f),
                    Pic("💦", -20 + i * 210 - Places(i).X, 110 - Places(i).Y, 130).Floating().Comes(.4f)))).Calls(part.ClickItem, i))];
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
                Plank(360, 85, 1080, 80),
                Friend("pip", 800, Pose.Clap, .8f, 110).Floating(),
                part.shipObject,
                Waves(Mood.Rain, 60),
                .. part.itemsList,
                part.wrongSign = WrongSign(160),
                part.tryAgainPanel,
            ]));
    }

    static float Seat(string name) => name switch { "ship" => .16f, "canoe" => .06f, "yacht" => .1f, "whale" => .24f, "fish" => .3f, _ => .38f };

    // Whatever is right is lifted by an arm from below, and somebody sits on it.
    static Node AtSea(string name, float x, float y, float size, string? rider, bool isDry = false)
    {
        var picture = name switch { "ship" => (Sprite)"big ship", "yacht" => "🛥️", "island" => "🏝️", "fish" => "🐠", "whale" => "🐳", "anchor" => "⚓", _ => name };
        var water = y - size * (isDry ? .46f : name is "octopus" or "captain" ? .3f : name is "anchor" ? .42f : .26f);
        Node? Wave() => isDry ? null : Swell(x, water - size * .1f, size * 1.25f);
        Node Thing() => name == "anchor" ? Pic(picture, x, y, size * .8f).Turned(14).Floating() : Pic(picture, x, y, size).Floating();
        Node Rock() => Pic("🪨", x, water + size * .04f, size * .8f).Floating();
        var found = name == "octopus"
            ? Octopus.Swims(x, y + 40, size / 520, .1f, .2f, .3f, .4f, .5f, .6f, .7f, .8f).Looking("glad").Moves(x, y + 60, 0, .3f)
            : AsOne(
                AsOne(new CutAway { Form = FormattableString.Invariant($"M -1200 {-water} H 1200 V 900 H -1200 Z") },
                    AsOne(
                        Pic("right arm of octopus", x, water - 190, 470).Turned(90).Floating(),
                        Thing(),
                        name is "captain" or "island" || rider is null ? null : Friend(rider, x, Pose.Cheer, size / 1000, y + size * Seat(name)).Floating().Meant()).Moves(0, rider is null ? 40 : y > 0 ? 100 : 170, 0, .4f)));
        return Spot(name, x, y, size * .95f, size * .8f, AsOne(name == "anchor" ? Rock() : null, Thing(), Wave()), found, name == "anchor" ? Rock() : null, Wave());
    }

    public Node V8()
    {
        // Two are behind, and three in front.
        static QuestionPage Asked(string line, string answer, Mood hour, string rider, params string[] things) => new(line, answer, Ocean(hour, 130,
            [.. things.Select((name, i) => name switch
            {
                "captain on the island" => AtSea("captain", -230, 250, 290, rider, isDry: true),
                "captain in the canoe" => AtSea("captain", -20, 10, 420, rider, isDry: true),
                "his canoe" => AtSea("canoe", 0, -190, 430, null),
                _ => AtSea(name, i < 2 ? -340 + i * 680 : (i - 3) * 620, i < 2 ? 120 : -190, i < 2 ? 400 : 430, rider),
            })]));
        var part = new C3_L20_V8 { rightMaxCountPerQuestion = 3 };
        var scene = By(part, () => AskOnPages(Place.Sea, "fox",
            Asked("Which three boats can carry us?", "ship,canoe,yacht", Mood.Rain, "mouse", "ship", "whale", "fish", "canoe", "yacht"),
            Asked("They need no boat. Find three friends!", "octopus,fish,whale", Mood.Day, "🐥", "island", "whale", "octopus", "canoe", "fish"),
            Asked("The captain wants his ship and its anchor.", "captain,ship,anchor", Mood.Rain, "🐁", "island", "ship", "anchor", "captain", "fish"),
            Asked("I can see an island, a canoe and a fish.", "island,canoe,fish", Mood.Evening, "🐒", "ship", "island", "canoe", "octopus", "fish"),
            Asked("Octopus has an anchor for the yacht.", "octopus,anchor,yacht", Mood.Day, "🦀", "whale", "yacht", "canoe", "anchor", "octopus"),
            Asked("They all live in the ocean. Find three friends.", "octopus,fish,whale", Mood.Evening, "🐸", "whale", "ship", "fish", "octopus", "canoe"),
            Asked("Where is the captain? On an island, with a whale!", "captain,island,whale", Mood.Rain, "🐧", "island", "ship", "canoe", "whale", "fish", "captain on the island"),
            Asked("Let's go across the ocean! What can we take?", "ship,canoe,yacht", Mood.Day, "🐒", "yacht", "ship", "canoe", "anchor", "fish"),
            Asked("The captain is in a canoe. Throw him the anchor!", "anchor,captain,canoe", Mood.Evening, "🐥", "whale", "captain in the canoe", "anchor", "his canoe", "octopus"),
            Asked("A ship, an island, and eight arms that wave!", "ship,island,octopus", Mood.Night, "panda", "island", "ship", "fish", "octopus", "canoe")));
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
