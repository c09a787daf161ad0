/*
 * Builds one lesson about a sea voyage: its cover, places, hosts, words and phrases, and three
 * playable scenes, V3, V5 and V6. V3 loads a ship by drag and drop: it makes a C3_L20_V3 part,
 * gives it lines, slots, panels and pages, and returns a scene that holds those same nodes. V5 and
 * V6 make no part themselves and hand their pages to AskOnPages, where a thing is looked for or a
 * word is read. The scenes share the picture constants and keep what they build in locals, not in
 * fields.
 */
namespace Kestova.Camps;

/// <summary>The ship has a hole, and Octopus has eight arms.</summary>
public sealed partial class C3_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Help, we're sinking!", "🚢");

    /// <summary>
    /// Places and Hosts run side by side with eight entries, and scene Vn agrees with entry n - 1:
    /// V5 is played at index 4, under the sea with the fox, and V6 at index 5, on the island with
    /// the panda. The scenes write their place out again, so a change here has to be made there as
    /// well.
    /// </summary>
    public override Place[] Places =>
    [
        Place.ShipDeck,
        Place.Sea,
        Place.Beach,
        Place.ShipDeck,
        Place.UnderSea,
        Place.Island,
        Place.Sea,
        Place.UnderSea,
    ];

    public override string[] Hosts => ["pip", "fox", "bear", "pip", "fox", "panda", "pip", "fox"];

    /// <summary>
    /// These are pictures to hand to Pic, not the words that are taught: the word "ship" is drawn
    /// as "big ship". TheCaptain serves only the word list; the scenes draw him as a Friend through
    /// Captain, which is another name.
    /// </summary>
    const string Ship = "big ship", Canoe = "canoe", Anchor = "⚓", Island = "🏝️", TheCaptain = "captain";

    /// <summary>
    /// The scenes repeat these first strings in PictureOf and in V6's square brackets, so a word
    /// renamed here must be renamed there too.
    /// </summary>
    public override Word[] Words =>
    [
        new("ship", Ship),
        new("canoe", Canoe),
        new("anchor", Anchor),
        new("island", Island),
        new("captain", TheCaptain),
        new("ocean", "🌊"),
    ];

    /// <summary>
    /// Each element is converted to a Phrase by itself, which is why a bare text and a pair of text
    /// and picture can stand in one list.
    /// </summary>
    public override Phrase[] Phrases => ["Where is the captain?", "I can see an island!", ("Can you swim?", "🏊")];

    public override Phrase[] Tale => ["The ship has a hole.", "Everyone scoops out water.", "Octopus puts one arm into the hole, and they reach the island."];

    // On the white wall of its deck one sees where everything belongs. With each thing the ship lies deeper in the water.
    public Node V3()
    {
        (string Name, Sprite Picture, string Line, Node There)[] things =
        [
            ("anchor", PictureOf("anchor"), "Let's load the ship! First the anchor. Look!", AsOne(Pic(Anchor, 0, 0, 290), Friend("🦀", 20, Pose.Wave, .5f, 60))),
            ("box", "📦", "Now the box!", AsOne(Friend("🐁", 0, Pose.Wave, .85f, 40).Floating(), Pic("📦", 0, -20, 270))),
            ("water", "🪣", "We need water. Bring the bucket!", AsOne(Pic("🐠", 0, 40, 170).Bobs(0, 130, .1f).Bobs(0, 130, 1.2f), Pic("🪣", 0, -10, 290))),
            ("canoe", PictureOf("canoe"), "The canoe is coming with us, too.", AsOne(Friend("🐸", 0, Pose.Cheer, .45f, -90).Floating(), Pic(Canoe, 0, 0, 320))),
            ("guitar", "🎸", "And my guitar! We want to sing.", Friend("bear", 0, Pose.PlayTheGuitar, .6f, -145).Feels(Feeling.Sings)),
        ];
        // Three lines open the scene before the loading begins, hence 3. The same count stands in
        // First = 3 of both TurnsWithQuestions and in the three views of introPanel; a fourth
        // opening line would have to raise them all.
        var part = new C3_L20_V3 { intersectionNo = 3 };
        // Three fixed lines and one from each thing make eight. The line of things[i] is at 3 + i,
        // so the anchor has 3 and the guitar 7.
        Tell(part,
        [
            "This is our ship. It's new!",
            "<by=👨🏻‍✈️>I'm the captain. We want to go to an island.",
            "But look! Our things are on the beach.",
            .. things.Select(t => t.Line),
        ]);
        // One view for each opening line, in the same order: the new ship, the captain with the
        // island, the things on the beach. The first stands open and the other two are put off
        // with Later. The last view places its things by hand, so a new entry in the things array
        // doesn't turn up on this beach.
        part.introPanel = new Node("told")
        {
            With =
            {
                View(Place.Beach, 1.5f, -200, 120,
                    Pic(Ship, 260, 150, 820),
                    Swell(260, -130, 1080),
                    Pic("🎀", 260, 60, 300),
                    Friend("bear", -560, Pose.Cheer, 1.35f, -500).Feels(Feeling.Proud)),
                // He has it on his hat already.
                Later(View(Place.Beach, 1.6f, 200, 20,
                    Pic(Island, 560, 100, 460),
                    Friend(Captain, -100, Pose.Point, 1.15f, -440).FacingRight(),
                    Friend("bear", -640, Pose.Clap, 1.05f, -410).Looks(8, -4))),
                // The crab can play already.
                Later(View(Place.Beach, 1.5f, 0, 200,
                    Pic(Ship, 330, 240, 460),
                    Swell(330, 75, 600),
                    Pic(Anchor, -420, -160, 330).Turned(20),
                    Pic("📦", -90, -240, 300),
                    Pic(Canoe, 240, -90, 420),
                    Pic("🪣", 300, -300, 230),
                    Pic("🎸", 640, -200, 400),
                    Friend("🦀", 800, Pose.Dance, .7f, -390),
                    Friend("bear", -760, Pose.Head, 1, -400).Feels(Feeling.Surprised))),
            },
        }.Fill();
        // The next place shines.
        static Node Ring(Color inside, float x = 0, float y = 0) => Oval(x, y, 230, 230, inside).Edged(10, Color.White);
        // The rings must exist before quizPanel, which reads part.slotItems[i] while it is put
        // together. There each ring gets an Instead that points to the There node of the same
        // thing; both work only because the array holds nodes built once, not made anew at each
        // reading.
        part.slotItems = [.. things.Select(_ => Group("empty place", 0, 0, 280, 280, Ring("#A9B8D055")))];
        // Nobody needs a sledge at sea.
        Node[] items = [.. things.Select(t => t.Picture).Append("🛷").Zip([1, 3, 5, 0, 4, 2], (thing, place) => (thing, place)).Select((lies, i) => DropQuiz.Lying(lies.thing, i, -570 + lies.place * 228, -250, 235))];
        // The items above take their index from the order of things and their x from the paired
        // number: the anchor has index 0 and place 1, so x = -570 + 228 = -342. The sledge gets
        // index 5, which no InventorySlot has. Zip stops at the shorter list, so a new thing needs
        // a new place number, or the sledge drops out. On the panel the slots stand at -510 + i *
        // 270, from -510 to 570, and the glowing rings repeat that formula. The waves climb by 24
        // for each thing, from -130 to -34.
        part.quizPanel = Later(new Node("harbour")
        {
            With =
            {
                Landscape(new(Place.Sea, Mood.Evening), 1.4f, 0, 200),
                SideBySide(2, 520).Select(x => AsOne(Box(x, 440, 170, 260, 20, "#FF6B7E", "#D9304E"), Box(x, 530, 186, 60, 16, "#5A4A86", "#3C3266"))),
                Box(0, 170, 1640, 380, 30, "#FFFBF0", "#FFE6D2"),
                Outline.Stretched("M 0 0 L 100 0 L 94 100 L 6 100 Z", 0, -130, 1900, 300, "#F0415F"),
                Box(0, 0, 1920, 40, 16, "#FFFFFF", "#DDE6F5"),
                AsOne([new TurnsWithQuestions { First = 3 }, .. things.Select((_, i) => Later(AsOne(Pic("soft light", -510 + i * 270, 155, 420), Ring("#FFD23F", -510 + i * 270, 155))))]),
                things.Select((t, i) => Group($"place of {t.Name}",
                    -510 + i * 270, 155, 270, 290, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i }, t.There, part.slotItems[i].With(new Instead { of = t.There }))),
                AsOne([new TurnsWithQuestions { First = 3 }, .. things.Select((_, i) => Later(Waves(Mood.Evening, -130 + i * 24)))]),
                Plank(0, -470, 1980, 260),
                Friend(Captain, -830, Pose.Wave, .75f, -400), Friend("panda", 830, Pose.Clap, .75f, -400), items,
            },
        }.Fill());
        (part.firstTutorialTarget, part.secondTutorialTarget) = (items[0][0], part.slotItems[0]);
        // Counted like things: 0 is the anchor, 1 the box, 2 the water, 3 the canoe. A line and
        // its page share an index, so a new one goes to the same spot in both arrays.
        part.placedLines = ["", "Hello! The box is full of mice.", "Splash! Now I'm wet.", "Frog has a bed on the ship."];
        // The null holds the anchor's index, so that the mice stay at 1 beside the line about the
        // box.
        part.placedPages =
        [
            null,
            Deck(Mood.Day, 1.5f, 0, 60, AsOne(SideBySide(3, 210).Select((x, i) => Friend("🐁", x, Pose.Cheer, 1.3f, 20 + i % 2 * 25).Floating())), Pic("open-box", 0, -170, 760).Floating()),
            Deck(Mood.Day, 1.5f, 200, 60, Friend("bear", 0, Pose.Shrug, 1.35f, -480).Feels(Feeling.Surprised), Pic("🪣", 0, 330, 430).Turned(180).Wobbles(6, .2f), Pic("💦", -430, 130, 330), Pic("💦", 430, 130, 330).Mirrored()),
            Deck(Mood.Night, 1.5f, -200, 60, Friend("🐸", 60, Pose.Sleep, 1.2f, -330), Pic(Canoe, 0, -190, 1150), Pic("💤", 330, 200, 260).Comes(.3f)),
        ];
        // OfType passes over the null at index 0. The loop keeps no result, so it counts on Later
        // changing the page itself.
        foreach (var page in part.placedPages.OfType<Node>()) Later(page).Touchable = false;
        // An assignment yields the node it stores, so the sign and the finger are set on the part
        // and placed in the scene in one go; calling WrongSign again would give the part a sign
        // that isn't in the scene. They come last and so lie above the panels and pages.
        return On(Place.Beach,
            Scene(part, new DragDropPart(), part.introPanel, part.quizPanel, AsOne(part.placedPages), part.wrongSign = WrongSign(140), part.cursorObj = Later(Finger())));
    }

    // What has fallen into the sea has found new owners.
    public Node V5()
    {
        // One name serves twice: for the node, and through Look for its picture.
        static Node Thing(string name, float x, float y, float size) => Other(name, Look(name), x, y, size);
        // Each page gives a question, the name of the answer, a view with three Things, one of
        // them with that name, and in Then the view that follows. On the third page the answer is
        // "box", which lies at x = 610 beside an anchor and a guitar. An answer that names none of
        // the page's Things would leave nothing right to choose.
        return AskOnPages(Place.UnderSea, "fox",
            new QuestionPage("It's heavy, and the ship needs it. Where is the anchor?", "anchor", View(Place.UnderSea, 1.3f, 0, 60,
                Thing("shell", -620, -140, 450), Thing("anchor", 20, -60, 580), Thing("box", 640, -140, 450)))
                .Then(View(Place.OpenSea, 1.2f, 0, 60,
                    Pic(Ship, 0, 560, 900),
                    AsOne(Cord("#FFE3B0", 14, new(0, 330), new(0, 150)), Pic(Anchor, 0, -60, 560), Friend("🦀", -190, Pose.Cheer, .9f, -90), Pic("🐠", 250, -20, 260)).Moves(0, 60, .2f, 2))),
            new QuestionPage("Who can pinch your toes?", "crab", View(Place.Wreck, 1.2f, 0, 60,
                Thing("fish", -560, 120, 400), Thing("crab", -10, -190, 400), Thing("octopus", 580, -60, 480)))
                // Her toes hang down from above.
                .Then(View(Place.UnderSea, 1.6f, -300, 60,
                    Friend("pip", -60, Pose.Jump, 2.6f, -190).Floating().Meant().Trembles(), Friend("🦀", 30, Pose.Cheer, 1, -180).Floating(), Pic("💥", -250, -20, 230).Comes(.2f))),
            new QuestionPage("Our box is in the ocean, too. Can you find it?", "box", View(Place.Kelp, 1.3f, 100, 60,
                Thing("anchor", -620, -110, 500), Thing("guitar", 0, -90, 540), Thing("box", 610, -140, 460)))
                .Then(View(Place.Kelp, 1.7f, 400, 60,
                    Octopus.Swims(0, 60, 1.2f, .1f, .3f, .5f, .7f, .9f, 1.1f, 1.3f, 1.5f).Looking("glad"), Pic("open-box", 0, -230, 560).Floating())),
            new QuestionPage("You can hear the sea in it.", "shell", View(Place.UnderSea, Mood.Evening, 1.5f, 300, 60,
                Thing("shell", -560, -140, 480), Thing("anchor", 40, -110, 500), Thing("guitar", 620, -90, 540)))
                .Then(View(Place.UnderSea, Mood.Evening, 1.8f, -200, 60,
                    Pic("🐚", -330, 20, 760).Floating(), Pic("🌊", 150, -70, 330).Comes(.2f), Pic("🎵", 290, 250, 170).Comes(.5f), Pic("🐠", 620, -40, 460).Bobs(0, 40, .3f, .8f))),
            new QuestionPage("Who's playing music here? She has a tail, and no arms!", "fish", View(Place.DeepSea, 1.2f, 0, 60,
                Pic("🎶", 300, 400, 190).Bobs(0, 40, .3f).Bobs(0, 40, 1.2f), Pic("🎵", -300, 390, 170).Bobs(0, 40, .7f).Bobs(0, 40, 1.6f),
                Thing("crab", -600, -190, 380), Thing("octopus", 600, -40, 500), Thing("fish", -20, 30, 480)))
                .Then(View(Place.DeepSea, 1.5f, 0, 60,
                    Pic("soft light", 0, 60, 1600), Pic("🎸", 120, -120, 760).Turned(-20).Floating().Wobbles(8, .2f).Wobbles(8, .9f), Pic("🐠", -260, 120, 560).Mirrored(),
                    Pic("🎶", 560, 300, 190).Comes(.3f), Pic("🎵", -660, 290, 170).Comes(.6f))),
            new QuestionPage("Oh no! Where is Bear's guitar?", "guitar", View(Place.UnderSea, 1.3f, -100, 60,
                Thing("shell", -620, -140, 460), Thing("anchor", 620, -110, 500), Thing("guitar", 0, -80, 560)))
                .Then(View(Place.OpenSea, 1.3f, 0, 60,
                    Octopus.Swims(330, -20, 1.15f, .1f, .4f, .7f, 1).Looking("glad"), Pic("🎸", 330, -190, 560).Floating(),
                    Friend("bear", -430, Pose.Cheer, 1.25f, -400).Feels(Feeling.Surprised), Pic("🫧", -640, 330, 200), Pic("🎶", 760, 330, 170))));
    }

    // Who is at sea needs something, and gets it when its name is read.
    public Node V6()
    {
        // Backdrop and waves take the hour separately, so an evening page has to say Mood.Evening
        // to both, or day waves would lie before an evening sky.
        static Backdrop Sea(Mood hour = Mood.Day) => new(Place.Sea, hour);
        // Comes after the ship, boat or island in a page, so that the waves are drawn over its
        // lower edge.
        static Node Water(Mood hour = Mood.Day) => Waves(hour, -250);
        // Kept in a local because the last page needs this very node twice: on the deck, and as
        // the one that Instead names. Two separate groups would have no tie to each other.
        var shouted = AsOne(Friend(Captain, -640, Pose.Shout, 1.05f, Feet).FacingRight(), Friend("panda", -130, Pose.Ears, 1.2f, Feet), Friend("mouse", 290, Pose.Ears, 1.1f, Feet));
        // Each ToRead holds a sentence with the word to read in brackets, two other words parted
        // by a comma, the reply, the backdrop and its zoom, the piece seen first, and then the
        // pieces of the answer. Moves takes a target, not a distance, then a start and a length:
        // the anchor begins At(0, 500) and goes to 0, 0 from .1 for .6, so it drops by 500. The
        // captain's page passes a whole Deck in place of backdrop, zoom and first piece.
        return AskOnPages(Place.Island, "panda",
            ToRead("I want to see the whole world. I need a big [ship]!", "island, anchor", "Toot, toot! Here we go.", Sea(), 1.3f,
                Friend("panda", -330, Pose.UseATelescope, 1.3f, Feet).FacingRight(),
                AsOne(Pic(PictureOf("ship"), -900, -20, 900).Floating(), Friend("panda", -1000, Pose.Wave, .56f, -76).Floating()).Moves(700, 0, .1f, 1.4f), Water()),
            ToRead("Row, row, row! Mouse has a very small boat. It's a [canoe].", "captain, ship", "Mouse is faster than the fish!", Sea(Mood.Evening), 1.2f,
                AsOne(Friend("mouse", -260, Pose.Row, 1.4f, -430), Water(Mood.Evening)),
                AsOne(Friend("mouse", -200, Pose.Cheer, 1.2f, -210), Pic(PictureOf("canoe"), -200, -180, 900).Floating()).Moves(60, 0, .2f, 1.4f),
                Pic("🐟", -700, -200, 230).Mirrored().Bobs(0, 90, .3f).Bobs(0, 90, 1.1f), Water(Mood.Evening)),
            ToRead("Stop, stop! The ship is sailing away. Drop the [anchor]!", "canoe, island", "Plop! Now the ship can't sail away.", Sea(), 1.4f,
                AsOne(AsOne(Pic(PictureOf("ship"), -60, 30, 760).Floating(), Swell(-60, -230, 950)).Moves(120, 0, .3f, 3), Water(), Plank(-760, -405, 620, 60), Friend("panda", -700, Pose.Run, 1, Feet).FacingRight()),
                Landscape(Place.OpenSea, 1.2f, 0, 60), Friend("🦀", 250, Pose.Jump, .9f, -370).Feels(Feeling.Surprised),
                AsOne(Cord("#FFE3B0", 14, new(-260, 700), new(-260, 60)), Pic(PictureOf("anchor"), -260, -160, 520).Floating()).At(0, 500).Moves(0, 0, .1f, .6f),
                Pic(PictureOf("ship"), -260, 490, 900)),
            ToRead("One tree, some sand, and water all round! It's an [island].", "anchor, octopus", "Coconuts for everybody!", Sea(Mood.Evening), 1.3f,
                Friend("panda", -330, Pose.UseATelescope, 1.3f, Feet),
                Pic(PictureOf("island"), -160, 90, 900).Floating(), Friend("panda", -330, Pose.Hold, .75f, -190, "🥥").Floating(), Friend("🐒", 60, Pose.Hold, .75f, -190, "🥥").Floating(), Water(Mood.Evening)),
            ToRead("Left! Right! Stop! Who is shouting? It's the [captain]!", "anchor, ship", "Aye, aye, Captain!", Deck(Mood.Day, 1.2f, 0, 60, shouted),
                new Instead { of = shouted }, Friend(Captain, -150, Pose.Cheer, 1.15f, Feet).Feels(Feeling.Proud), Friend("panda", -640, Pose.Sweep, 1.1f, Feet), Friend("mouse", 300, Pose.Sweep, 1, Feet)));
    }
}
