/*
 * Builds four scenes about the sea: tracing the letter o, tapping what is told about, finding
 * things on pages, and reading words. Each method returns a finished tree of nodes and calls none
 * of the others, so they can be changed one at a time. V1, V5 and V6 fill in tables of words and
 * pictures and hand them to Tracing or AskOnPages. V2 wires its own C3_L20_V2 instead: its tables
 * are joined only by their order, and the things it builds call ClickItem with numbers that count
 * from 1.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What there is on the ocean, in it and below it.
public sealed partial class C3_L20
{
    /// <summary>
    /// The three pairs of pictures stand in the same order as the three words: otter, octopus,
    /// orange. Both pictures of a pair keep their subject around x = 650, so that only what happens
    /// there changes: the fox is gone from beside the canoe, the bubbles give way to a rock, and
    /// the hungry monkey cheers. A new word needs a pair at the same position in the list.
    /// </summary>
    public Node V1()
    {
        // Hides the class's own Ocean within this method. The call has to name the class, because
        // a plain Ocean in here would mean this local function and call itself without end. It
        // puts the same pier, plank and swell ahead of whatever the caller adds, so both pictures
        // of a pair have the same shore.
        static Node Ocean(Mood hour, float top, params IEnumerable<IPiece?> with) => C3_L20.Ocean(hour, top, [Pier(-760, -358, 520), Plank(-60, -312, 640, 64), Swell(-60, -400, 840), .. with]);
        // Takes the monkey from the caller and builds the garden and tree alike for both pictures,
        // so the two differ only in pose, size and feeling.
        static Node Tree(Node monkey) => AsOne(Landscape(new(Place.Garden), 1.4f, -300, 60), Pic("🌳", 650, 130, 900).Floating(), monkey);
        return Tracing(
            ("o", new("otter", "🦦", "o, o, otter!", "")),
            ("o", new("octopus", "octopus", "o, o, octopus!", "")),
            ("O", new("orange", "🍊", "o, o, orange!", ""))).In(
                // Somebody else wants to row, too.
                (Ocean(Mood.Day, 100, Friend("fox", 650, Pose.Think, .95f, -275).Floating(), Pic("canoe", 650, -200, 540).Floating(), Swell(650, -330, 640)),
                    Ocean(Mood.Day, 100, Pic("canoe", 650, -95, 600).Floating(), Swell(650, -235, 740))),
                (Ocean(Mood.Evening, 200, Pic("🫧", 650, -30, 330).Floating(), Swell(650, -190, 460)), Ocean(Mood.Evening, 200, Pic("🪨", 650, -60, 420).Floating(), Swell(650, -190, 560))),
                (Tree(Friend("🐒", 650, Pose.Sit, .75f, -400).Feels(Feeling.Hungry)), Tree(Friend("🐒", 650, Pose.Cheer, .7f, -400))));
    }

    // Each has a page of its own; then they meet in the harbour, where it gets later with every question.
    public Node V2()
    {
        var part = new C3_L20_V2 { quizAnswersList = [4, 2, 6, 1, 5, 3], clipRight = "fx:right" };
        Node Sailor(string who, float x) => Friend(who, x, Pose.Wave, .36f, -6).Floating();
        (string Line, Node Page)[] told =
        [
            ("Here is the ocean! Look and listen.", View(new(Place.Beach), 1.5f, 0, 120,
                Friend("fox", -330, Pose.Listen, 1.5f, -520), Pic("🐚", 45, 70, 220).Floating(), Pic("🐳", 480, 40, 520).Floating().Bobs(0, 40, .4f, .8f), Swell(480, -130, 800))),
            ("It's very big. Lots of people can go on it.", Ocean(Mood.Day, 60,
                Pic(PictureOf("ship"), 0, 60, 1050).Floating(), AsOne(new[] { "bear", "pip", "rabbit", "owl", "panda", "jun", "mouse" }.Select((who, i) => Sailor(who, -420 + i * 140))), Swell(0, -310, 1350))),
            ("It's small and long. Two friends can sit in it.", Ocean(Mood.Evening, 60,
                Friend("mouse", -230, Pose.Cheer, 1.25f, -360).Floating(), Friend("pip", 230, Pose.Wave, 1, -360).Floating(), Pic(PictureOf("canoe"), 0, -120, 1150).Floating(), Swell(0, -380, 1400))),
            ("He has a big hat. He is the boss on the ship.", Deck(Mood.Day, 1.5f, 0, 60,
                Friend(Captain, 260, Pose.Point, 1.45f, -600), Friend("bear", -430, Pose.Sweep, 1, -400))),
            ("It's heavy. It stops the ship.", View(new(Place.Beach, Mood.Evening), 1.4f, -200, 120,
                Pic(PictureOf("ship"), 520, 190, 620).Floating(), Swell(520, -30, 800), Friend("bear", -260, Pose.Carry, 1.45f, -470, "⚓").Feels(Feeling.Effort))),
            ("There is water all around it. You can see a tree there.", Ocean(Mood.Day, 60,
                Pic(PictureOf("island"), 0, 30, 1000).Floating(), Friend("🐒", 190, Pose.Wave, .7f, -260).Floating(), Pic("🐠", -680, -220, 260).Floating().Bobs(0, 60, .4f, .7f), Swell(-680, -330, 420))),
            ("He has eight arms, and he can swim.", View(new(Place.OpenSea), 1.2f, 0, 0,
                Octopus.Swims(0, -20, 1.5f, .3f, .5f, .7f, .9f, 1.1f, 1.3f, 1.5f, 1.7f).Looking("glad"), Pic("🫧", -640, 60, 260).Floating(), Pic("🐠", 690, -160, 260).Floating())),
        ];
        // Lines and pages come from the same rows, so they can't get out of step with each other.
        // The rows of things below must keep the order of the lines after the first: ship, canoe,
        // captain, anchor, island, octopus. Whoever moves a row here moves it there and in
        // itemsFound too, and changes the numbers in quizAnswersList.
        Tell(part, [.. told.Select(page => page.Line)]);
        (string Name, float X, float Y, float Size, Node Does)[] things =
        [
            ("ship", -420, 200, 640, AsOne(new[] { "bear", "🐥", "rabbit", "panda" }.Select((who, i) => Friend(who, -180 + i * 120, Pose.Wave, .28f, -40).Floating()))),
            ("canoe", -600, -170, 500, AsOne(Friend("🐁", -90, Pose.Wave, .6f, 0).Floating(), Friend("🐁", 90, Pose.Wave, .6f, 0).Floating())),
            ("captain", 780, -115, 480, Pic("📣", -150, 30, 170).Floating()),
            ("anchor", 470, -155, 330, Friend("🐦", 40, Pose.Cheer, .45f, 90).Floating()),
            ("island", 320, 210, 480, Friend("🐒", 95, Pose.Wave, .4f, -130).Floating()),
            ("octopus", -60, -140, 440, AsOne(Pic("🫧", -190, 130, 150).Floating(), Pic("🫧", 190, 170, 150).Floating())),
        ];
        // Has to be filled before the scene is put together, since each thing takes its own light
        // from this array as a child. The part then reaches the thing through the light's Parent,
        // to make it touchable, let it shine or shake its head. The spread makes the nodes once,
        // here, so the light in the picture and the one the part shows are the same node.
        part.itemsHighlight = [.. things.Select(t => Later(Group("glad", 0, 0, t.Size, t.Size, new PopUp(), t.Does)))];
        // One page for each thing, in the order of things: ClickItem shows the page at item - 1,
        // and NextQuiz hides it 2.6 seconds later, so whatever moves on it has that long to be
        // seen. On the octopus's page the eight balls lie on an arch, half a turn shared out over
        // seven gaps. Ball 0 is at (-620, -60), ball 3 near (-138, 369) and ball 7 at (620, -60).
        // With another number of balls the 7 must become one less than that number.
        part.itemsFound =
        [
            // Giraffes don't fit under its roof.
            Ocean(Mood.Evening, 60, Pic("big ship", 0, 10, 1150).Floating(), AsOne(new[] { "🦓", "🦒", "🐪" }.Select((who, i) => Friend(who, -350 + i * 330, Pose.Cheer, .72f, -66).Floating())), Swell(0, -390, 1450)),
            Ocean(Mood.Day, 60, AsOne(Friend("🐘", -170, Pose.Cheer, 1.25f, -50).Floating(), Friend("mouse", 300, Pose.Head, .85f, -80).Floating().Feels(Feeling.Surprised), Pic("canoe", 0, 0, 1250).Floating()).Turned(6).At(0, -190).Bobs(0, -30, .3f, .6f), Swell(0, -390, 1500)),
            // Everybody wants to be the boss, but his hat is too big for them.
            Deck(Mood.Evening, 1.5f, 0, 60, Friend(Captain, -560, Pose.Head, 1, -400).Feels(Feeling.Surprised), AsOne(new[] { "mouse", "fox", "panda" }.Select((who, i) => Friend(who, -90 + i * 390, Pose.Cheer, 1.1f, -400, wears: "pilot's cap")))),
            Ocean(Mood.Day, 60, AsOne(Friend("mouse", 380, Pose.Cheer, .9f, -70).Floating().Feels(Feeling.Scared), Pic("⚓", -330, 130, 460).Floating(), Pic("canoe", 0, 0, 1150).Floating()).At(0, -150).Turns(22, .1f, .5f), Swell(0, -400, 1500)),
            // It was a whale's back.
            Ocean(Mood.Night, 60, AsOne(Pic("🌴", 10, 260, 520).Floating(), Friend("🐒", -240, Pose.Cheer, .7f, 40).Floating().Feels(Feeling.Surprised), Pic("🐳", 0, -90, 980).Floating()).Moves(-60, 0, .2f, 2), Swell(-30, -400, 1400)),
            Ocean(Mood.Evening, 60, Octopus.Swims(0, -180, 1.05f, .1f, .1f, .1f, .1f, .1f, .1f, .1f, .1f).Looking("glad"), Swell(0, -330, 1150),
                AsOne(new[] { "🔴", "🟠", "🟡", "🟢", "🔵", "🟣", "🟤", "⚪" }.Select((ball, i) => Pic(ball, 620 * -MathF.Cos(MathF.PI * i / 7), -60 + 440 * MathF.Sin(MathF.PI * i / 7), 130).Floating().Bobs(0, 60, i % 2 * .3f, .6f)))),
        ];
        // These pages are there to be looked at only: a tap on the right thing brings one, and by
        // then ClickItem has already set canClick to false.
        foreach (var page in part.itemsFound) Later(page).Touchable = false;
        // The harbour comes last, after the seven told pages, and the found pages are handed over
        // apart from them. LaterWithTaps picks the harbour's sky by quizNo: day for questions 0
        // and 1, evening for 2 and 3, night for 4 and 5. Things call ClickItem with i + 1, as the
        // part counts from 1. A swell's height goes with the size of its thing: the octopus, 440
        // big, has its swell 167 below its middle and 572 wide. Captain and anchor get none, for
        // they are at the pier.
        return On(Place.Sea, Scene(part, AsOne(
        [
            new PagesOfLines(),
            .. told.Select(page => Later(page.Page)),
            Later(AsOne(
                AsOne([new LaterWithTaps(), .. new[] { Mood.Day, Mood.Day, Mood.Evening, Mood.Evening, Mood.Night, Mood.Night }.Select(hour => Later(Ocean(hour, 110)))]),
                Pier(660, -290, 800),
                AsOne(things.Select((t, i) => Group(t.Name, t.X, t.Y, t.Size * .95f, t.Size * .8f,
                    new Shape { Color = Color.Clear },
                    Pic(Look(t.Name), 0, 0, t.Size).Turned(t.Name == "anchor" ? 20 : 0).Floating(),
                    t.Name is "captain" or "anchor" ? null : Swell(0, t.Size * (t.Name switch { "octopus" => -.38f, "canoe" => -.25f, "island" => -.41f, _ => -.34f }), t.Size * 1.3f),
                    part.itemsHighlight[i]).Calls(part.ClickItem, i + 1))))),
        ]), AsOne(part.itemsFound)));
    }

    // What has fallen into the sea has found new owners.
    public Node V5()
    {
        // The name serves twice: it finds the picture through Look, and it is what a question's
        // answer is spelt like. So each answer below must be the name of one of the things on its
        // own page, letter for letter.
        static Node Thing(string name, float x, float y, float size) => Other(name, Look(name), x, y, size);
        // Each question page offers three things, and the view in Then belongs to its answer. The
        // views are built separately, so the place may change between them: the anchor is looked
        // for under the sea, and then hangs from the ship in the open sea. What should be seen but
        // not chosen is a Pic and not a Thing, like the note over the fish. Wrong things may be
        // the answer elsewhere: the anchor is right in the first question and wrong in the third
        // and the last.
        return AskOnPages(Place.UnderSea, "fox",
            new QuestionPage("It's heavy, and the ship needs it. Where is the anchor?", "anchor", View(Place.UnderSea, 1.3f, 0, 60,
                Thing("shell", -620, -200, 330), Thing("anchor", 20, -60, 560), Thing("box", 640, -170, 360)))
                .Then(View(Place.OpenSea, 1.2f, 0, 60,
                    Pic("big ship", 0, 560, 900).Floating(),
                    AsOne(Cord("#FFE3B0", 14, new(0, 330), new(0, 150)), Pic("⚓", 0, -60, 560).Floating(), Friend("🦀", -190, Pose.Cheer, .9f, -90).Floating(), Pic("🐠", 250, -20, 260).Floating()).Moves(0, 60, .2f, 2))),
            new QuestionPage("Who can pinch your toes?", "crab", View(Place.Wreck, 1.2f, 0, 60,
                Thing("fish", -560, 120, 400), Thing("crab", -10, -190, 400), Thing("octopus", 580, -60, 480)))
                // Her toes hang down from above.
                .Then(View(Place.UnderSea, 1.6f, -300, 60,
                    Friend("pip", -60, Pose.Jump, 2.6f, -190).Floating().Meant().Trembles(), Friend("🦀", 30, Pose.Cheer, 1, -180).Floating(), Pic("💥", -250, -20, 230).Floating().Comes(.2f))),
            new QuestionPage("Our box is in the ocean, too. Can you find it?", "box", View(Place.Kelp, 1.3f, 100, 60,
                Thing("anchor", -620, -140, 400), Thing("guitar", 0, -120, 460), Thing("box", 610, -180, 400)))
                .Then(View(Place.Kelp, 1.7f, 400, 60,
                    Octopus.Swims(0, 60, 1.2f, .1f, .3f, .5f, .7f, .9f, 1.1f, 1.3f, 1.5f).Looking("glad"), Pic("open-box", 0, -230, 560).Floating())),
            new QuestionPage("You can hear the sea in it.", "shell", View(Place.UnderSea, Mood.Evening, 1.5f, 300, 60,
                Thing("shell", -560, -180, 400), Thing("box", 40, -190, 360), Thing("guitar", 620, -120, 460)))
                .Then(View(Place.UnderSea, Mood.Evening, 1.8f, -200, 60,
                    Pic("🐚", -330, 20, 760).Floating(), Pic("🌊", 150, -70, 330).Floating().Comes(.2f), Pic("🎵", 290, 250, 170).Floating().Comes(.5f), Pic("🐠", 620, -40, 460).Floating().Bobs(0, 40, .3f, .8f))),
            new QuestionPage("Who plays music here? She has no hands!", "fish", View(Place.DeepSea, 1.2f, 0, 60,
                Thing("crab", -600, -190, 380), Thing("octopus", 600, -40, 500), Thing("fish", -20, 30, 480), Pic("🎵", 60, 330, 120).Floating()))
                .Then(View(Place.DeepSea, 1.5f, 0, 60,
                    Pic("soft light", 0, 60, 1600).Floating(), Pic("🎸", 120, -120, 760).Turned(-20).Floating().Wobbles(8, .2f).Wobbles(8, .9f), Pic("🐠", -260, 120, 560).Floating().Mirrored(),
                    Pic("🎶", 560, 300, 190).Floating().Comes(.3f), Pic("🎵", -660, 290, 170).Floating().Comes(.6f))),
            new QuestionPage("Oh no! Where is Bear's guitar?", "guitar", View(Place.UnderSea, 1.3f, -100, 60,
                Thing("box", -620, -190, 360), Thing("anchor", 620, -130, 420), Thing("guitar", 0, -90, 540)))
                .Then(View(Place.OpenSea, 1.3f, 0, 60,
                    Octopus.Swims(330, -20, 1.15f, .1f, .4f, .7f, 1).Looking("glad"), Pic("🎸", 330, -190, 560).Floating(),
                    Friend("bear", -430, Pose.Cheer, 1.25f, -400).Floating().Wears(Clothes.Bathing).Feels(Feeling.Surprised), Pic("🫧", -640, 330, 200).Floating(), Pic("🎶", 760, 330, 170).Floating())));
    }

    // Who is at sea needs something, and gets it when its name is read.
    public Node V6()
    {
        // Only the backdrop; the waves come from Water, which must be given the same hour.
        // Sea(Mood.Evening) with a plain Water() would put daytime waves into the evening.
        static Backdrop Sea(Mood hour = Mood.Day) => new(Place.Sea, hour);
        // A piece of its own, so that a question can choose its place among the others: after the
        // boats in the first two questions, but before the plank and Panda in the third.
        static Node Water(Mood hour = Mood.Day) => Waves(hour, -250);
        // Kept in a variable because the last question needs this very group twice: on the deck,
        // and as what Instead points to. Building it again there would give Instead another node,
        // one that isn't on the deck.
        var shouted = AsOne(Friend(Captain, -640, Pose.Shout, 1.05f, Feet).FacingRight(), Friend("panda", -130, Pose.Ears, 1.2f, Feet), Friend("mouse", 290, Pose.Ears, 1.1f, Feet));
        // The word in brackets is the one to read, and the string after it holds two wrong ones.
        // The five words are each right once and wrong twice, never in their own question. The
        // first picture shows the need, the pieces after it what comes of it. Moves takes the
        // place to arrive at: the anchor's group starts at (0, 500) and moves to (0, 0), so the
        // anchor, at -160 within it, drops from 340 to -160.
        return AskOnPages(Place.Island, "panda",
            ToRead("Panda wants to see the whole world. He needs a big [ship]!", "island, anchor", "Toot, toot! Here we go.", Sea(), 1.3f,
                AsOne(Friend("panda", -330, Pose.UseATelescope, 1.3f, Feet).FacingRight(), Pic(PictureOf("ship"), 330, 130, 190).Floating()),
                AsOne(Pic(PictureOf("ship"), -900, -20, 900).Floating(), Friend("panda", -1000, Pose.Wave, .56f, -76).Floating()).Moves(700, 0, .1f, 1.4f), Water()),
            ToRead("Row, row, row! Mouse has a very small boat. It's a [canoe].", "captain, ship", "Mouse is faster than the fish!", Sea(Mood.Evening), 1.2f,
                AsOne(Friend("mouse", -260, Pose.Clap, 1.5f, -330).Floating(), Pic(PictureOf("canoe"), -260, -190, 820).Floating(), Water(Mood.Evening)),
                AsOne(Friend("mouse", -200, Pose.Cheer, 1.2f, -210).Floating(), Pic(PictureOf("canoe"), -200, -180, 900).Floating()).Moves(60, 0, .2f, 1.4f),
                Pic("🐟", -700, -200, 230).Mirrored().Floating().Bobs(0, 90, .3f).Bobs(0, 90, 1.1f), Water(Mood.Evening)),
            ToRead("Stop, stop! The ship is sailing away. Drop the [anchor]!", "canoe, island", "Plop! Now the ship stays here.", Sea(), 1.4f,
                AsOne(AsOne(Pic(PictureOf("ship"), -60, 30, 760).Floating(), Swell(-60, -230, 950)).Moves(120, 0, .3f, 3), Water(), Plank(-760, -405, 620, 60), Friend("panda", -700, Pose.Run, 1, Feet).FacingRight()),
                Landscape(new(Place.OpenSea), 1.2f, 0, 60), Friend("🦀", 250, Pose.Jump, .9f, -370).Feels(Feeling.Surprised),
                AsOne(Cord("#FFE3B0", 14, new(-260, 700), new(-260, 60)), Pic(PictureOf("anchor"), -260, -160, 520).Floating()).At(0, 500).Moves(0, 0, .1f, .6f),
                Pic(PictureOf("ship"), -260, 490, 900).Floating()),
            ToRead("One tree, some sand, and water all round! It's an [island].", "captain, canoe", "Coconuts for everybody!", Sea(Mood.Evening), 1.3f,
                AsOne(Friend("panda", -560, Pose.PointUp, 1.3f, Feet), Pic(PictureOf("island"), 210, 110, 330).Floating()),
                Pic(PictureOf("island"), -160, 90, 900).Floating(), Friend("panda", -330, Pose.Hold, .75f, -190, "🥥").Floating(), Friend("🐒", 60, Pose.Hold, .75f, -190, "🥥").Floating(), Water(Mood.Evening)),
            ToRead("Left! Right! Stop! Who is shouting? It's the [captain]!", "anchor, ship", "Aye, aye, Captain!", Deck(Mood.Day, 1.2f, 0, 60, shouted),
                new Instead { of = shouted }, Friend(Captain, -150, Pose.Cheer, 1.15f, Feet).Feels(Feeling.Proud), Friend("panda", -640, Pose.Sweep, 1.1f, Feet), Friend("mouse", 300, Pose.Sweep, 1, Feet)));
    }
}
