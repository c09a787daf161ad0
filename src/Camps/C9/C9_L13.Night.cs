/*
 * Builds three picture lessons about where toys are at night: V3 tells a story in pictures, V5 is
 * a hiding game, and V8 asks about a phone call heard before. The three methods don't call one
 * another; each returns one Node and hands its pictures to its own helper object. Small static
 * methods draw the props they share, and V5 and V8 add local functions for places that can be
 * touched. There the name of a place must equal the answer text of its page. Scene positions are
 * plain numbers with y growing upwards, while y grows downwards inside the path strings, so moving
 * a prop doesn't move what stands on it.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whatever the other toys do, Teddy sleeps on top of the lamp and wins.
public sealed partial class C9_L13
{
    /// <summary>
    /// Fixes place and mood, so a page with other weather has to call View itself, as the two rainy
    /// pages in V3 do.
    /// </summary>
    static Node Home(float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(new(Place.LivingRoom, Mood.Night), zoom, x, y, with);

    static Node Ducky(float x, float y, float size) => Pic(Duck, x, y, size);

    /// <summary>
    /// The centre is lifted by 46% of the size so that lamps of different sizes stand on the same
    /// ground: 560 gives Ground + 257.6, and 500 gives Ground + 230. Whoever lies on top has a
    /// height set by hand, so a new size needs a new height there too: Teddy lies at 110 on a lamp
    /// of 500, at 170 on one of 600 and at 190 on one of 640.
    /// </summary>
    static Node Lamp(float x, float size = 560) => Pic("lamp", x, Ground + size * .46f, size);

    /// <summary>
    /// Order matters: the cords are drawn over the red body, then the rim and the skin cover its
    /// upper edge. The body reaches from -65 down to -395, and the six cords run from -110 to -340,
    /// so they stay inside it. The height is fixed, and in V5 the frog's feet at -56 fit the skin
    /// at -66.
    /// </summary>
    static Node Drum(float x) => AsOne(
        Box(x, -230, 520, 330, 40, "#E5484D", "#B92F3C"), AsOne(SideBySide(6, 92).Select(at => Stroke("M -40 0 L 0 230 L 40 0", 8, "#FFD76A").At(x + at, -110))),
        Oval(x, -75, 560, 130, "#FFD76A", "#E7A93A"), Oval(x, -66, 500, 104, "#FFFDF4", "#EFE3CB"));

    /// <summary>
    /// The measures hang on y, the middle of the roadway. The roadway ends at y - 30 and the legs
    /// begin at y - 20, so they overlap by 10 and no gap shows. The legs stand 44% of the width
    /// from the middle: 484 to either side for a width of 1100.
    /// </summary>
    static Node Bridge(float x, float y, float width) => AsOne(
        Box(x, y, width, 60, 20, "#F0806A", "#C9503E"), Box(x, y + 90, width, 24, 10, "#FFD76A"),
        Box(x - width * .44f, y - 200, 70, 360, 14, "#E5705A", "#B9443A"), Box(x + width * .44f, y - 200, 70, 360, 14, "#E5705A", "#B9443A"));

    /// <summary>
    /// One opening picture, then twelve lines in which Duck asks and Rex answers in turn, each with
    /// the picture shown for it. The order carries the story: the cat must be met on the carpet
    /// before the jokes about her, and the squeak explains why she sits on the lamp in the last
    /// picture while Teddy falls. The pictures are built inside a lambda, so By decides when that
    /// happens. Moves takes the point of arrival, not a distance: the duck at -460 goes to -300.
    /// </summary>
    public Node V3() => By(new C9_L13_V3(), () => TalkInPictures(
        Home(1.2f, 0, 20, Lamp(60, 640), Friend("teddy", 60, Pose.Lie, 1.2f, 190).Meant(), Pic("💤", 330, 400, 190).Floating(), Friend("🐈", -560, Pose.Sleep, 1.2f), Ducky(620, -190, 330)),
        (Duck, "Where is the doll?", Home(1.2f, -100, 20, Furniture("sofa", 330, -240, 1.8f), Ducky(-460, -130, 480).Moves(-300, -130, .2f, 1), Pic("🎀", 420, 20, 130).Floating())),
        (Rex, "On top of the globe. She's on holiday.", Home(1.5f, 100, 60, Pic("globe", 160, -130, 560), Dolly(150, Pose.SitOnTheGround, .75f, 96).PutsOn("🕶️"), Friend(Rex, -590, Pose.Wave, 1.1f))),
        (Duck, "And the train?", View(new(Place.LivingRoom, Mood.Rain), 1.3f, 0, 60, Rails(100, -330, 1500), Furniture("sofa", 480, -270, 2.1f), Ducky(-420, -150, 460).Moves(-330, -150, .3f, .8f))),
        (Rex, "Underneath the bridge. It's afraid of rain.", View(new(Place.Playground, Mood.Rain), 1.5f, 0, 60, Bridge(160, 60, 1100), Pic("🚂", 160, -170, 470).Trembles(.3f).Trembles(1.4f), Friend(Rex, -690, Pose.Stand, .9f))),
        (Duck, "Who's that in the middle of the carpet?",
            Home(1.5f, 0, 100, Oval(0, -290, 1700, 330, "#E5705A", "#C9503E"), Oval(0, -285, 1400, 260, "#FFD76A", "#F2B640"), Oval(0, -280, 1080, 190, "#5AA5E0", "#3D7FC0"),
                Friend("🐈", 30, Pose.Sleep, 1.3f, -290), Ducky(-700, -150, 260))),
        (Rex, "A cat. She's new.", Home(1.7f, 200, 60, Friend("🐈", 220, Pose.Sit, 1.9f, -400), Pic("🏷️", 330, -100, 230).Floating(), Friend(Rex, -560, Pose.Hold, 1.1f))),
        (Duck, "Does she work with batteries?", Home(1.7f, -200, 60, Friend("🐈", -260, Pose.Bow, 1.7f, -400), Ducky(560, -190, 420), Pic("🔋", 330, 30, 260).Floating().Moves(120, -30, .4f, .8f))),
        (Rex, "No. She works with mice.", Home(1.2f, 0, 20, Friend("mouse", -560, Pose.Run, 1).Walks(-760, .2f), Friend("🐈", 60, Pose.Run, 1.4f).Walks(-160, .2f), Friend(Rex, 690, Pose.Laugh, 1))),
        (Duck, "What's above my head?", Home(1.8f, 100, 80, Furniture("sofa", 430, -190, 2.5f), Friend("🐈", 260, Pose.Wave, 1.7f, -170).Floating().Meant(), Ducky(-70, -210, 440))),
        (Rex, "Her paw.", Home(1.3f, 0, 60, Furniture("sofa", 330, -210, 2.2f), Ducky(-240, -200, 440), Friend("🐈", 130, Pose.Bow, 1.5f, -60).Floating().Meant().Moves(60, -60, .2f, .6f), Friend(Rex, -760, Pose.Eyes, .9f))),
        (Duck, "SQUEAK!", Home(1.4f, 0, 40, Ducky(-230, -190, 480).Trembles(.1f).Trembles(.9f), Pic("💥", -230, 130, 330).Floating(), Friend("🐈", 430, Pose.Jump, 1.2f, -250).Feels(Feeling.Scared).Moves(500, 0, .1f, .5f).Meant())),
        (Rex, "Good! Now she's on top of the lamp.", Home(1.3f, 0, 40, Lamp(180, 620), Friend("🐈", 180, Pose.Sit, 1, 150).Feels(Feeling.Scared), Friend("teddy", 600, Pose.Fall, 1), Friend(Rex, -560, Pose.Laugh, 1.2f)))));

    // One sees a wheel, a tail or two feet. Whoever is touched comes out.
    public Node V5()
    {
        // Filled by Hides as a side effect while the pages below are being built, so it's complete
        // only after the whole array exists.
        List<Node> found = [];
        // Must exist before the first page, because Hides ties its ClickItem to each place.
        var part = new C9_L13_V5();

        // Makes a place to touch and, apart from it, the picture that comes out there. Both waits
        // and comes are given in page positions, while x, y, width and height are the middle and
        // size of the touchable area. What should still be seen afterwards must be repeated in
        // comes, since it takes the place of waits: the car's table is drawn in front of it at
        // first, and behind it later. Names must differ across all six pages, because everything
        // found ends up in one list.
        Node Hides(string name, float x, float y, float width, float height, Node waits, params IEnumerable<IPiece?> comes)
        {
            // Instead holds the waiting picture, which ties it to the one that replaces it. The
            // name given here is also the one sent to ClickItem.
            var outside = Later(Named(name, AsOne([new Instead { of = waits }, .. comes])));
            // What has come out lies over the places, so it mustn't take touches meant for them.
            outside.Touchable = false;
            // It goes into the shared list and not into the place, so it keeps its page positions
            // and may reach far outside the touchable area, as the kite does when it grows.
            found.Add(outside);
            // The waiting picture becomes a child of the place, so the place's middle is
            // subtracted from its position. The penguin's present at (-560, -190) in a place with
            // the same middle lands at (0, 0), and the parrot's hat at (330, 205) in a place at
            // (330, 220) lands at (0, -15). The clear shape adds an area without adding any
            // colour.
            return Group($"place of {name}", x, y, width, height, [new Shape { Color = Color.Clear }]).Calls(part.ClickItem, name).With(waits.At(waits.Position.X - x, waits.Position.Y - y));
        }

        (string First, string Second, string Who, string Wrong, string Voice, Node Page)[] hidden =
        [
            ("I'm underneath the table.", "I have four wheels.", "car", "Can't you see my lights?", "jun", ByTheLamp(
                Hides("cat", -560, -190, 400, 420, AsOne(Tail(-480, -60, "#FFB650", "#F2932F"), Pic("📦", -560, -200, 400)), Pic("open-box", -560, -200, 400), Friend("🐈", -560, Pose.Cheer, .9f, -130)),
                Hides("parrot", 330, 220, 420, 260, Pic("👒", 330, 205, 330).Floating(), Pic("👒", 560, 210, 300).Floating(), Friend("🦜", 330, Pose.Cheer, .8f, 90)),
                Hides("car", 330, -180, 820, 400, AsOne(Headlights(150, -270), Pic("🚗", 330, -235, 440), LaidTable(330)), LaidTable(330), Headlights(-350, -225), Pic("🚗", 330, -235, 440).Moves(-160, -190, .1f, 1), Pic("💨", 480, -250, 200).Floating().Comes(.3f)))),
            ("I'm in the middle of the books.", "I have a long green tail.", "dinosaur", "I'm not a bookmark!", "bear", OnTheShelf(
                Hides("mouse", -600, -130, 300, 560, Books(-600, 2), Books(-600, 2), Friend("mouse", -600, Pose.Eat, .8f, 140, "🧀")),
                Hides("dinosaur", 0, -100, 660, 620, AsOne(Tail(0, 130, "#6CCB3C", "#3F9A2B"), Books(0, 4)), Books(0, 4, 150), Friend(Rex, 0, Pose.Cheer, 1.3f)),
                Hides("snail", 640, -130, 300, 560, Books(640, 2), Books(640, 2), Friend("🐌", 640, Pose.Wave, .9f, 140)))),
            ("I'm above the till, on a string.", "The wind is my friend.", "kite", "Look up!", "pip", Corner("#4E9C94", "#B98A9A", -700,
                Hides("monkey", -480, -60, 640, 620, AsOne(Tail(-400, -30, "#A9704A", "#7A4A2C"), Pic("📦", -480, -170, 420)), Pic("open-box", -480, -170, 420), Friend("🐒", -480, Pose.Cheer, .8f, -100)),
                Box(330, -420, 760, 330, 24, "#F2A65A", "#C9743A"), Box(330, -262, 820, 40, 16, "#FFD08A", "#E5A050"), Pic("till $5", 330, -90, 340),
                // It plays a painting, but its tail doesn't fit in.
                Hides("kite", 330, 280, 620, 460,
                    AsOne(Frame(330, 290), Pic("🪁", 385, 260, 470).Floating()),
                    Frame(330, 290), Pic("🪁", 385, 260, 470).Floating().Moves(-60, 130, .1f, 1).Grows(1.6f, .1f, 1), Pic("💨", 560, 130, 260).Floating().Comes(.4f)))),
            ("I'm on top of the drum.", "Wind me up, and I jump!", "green frog", "Boing! Not there.", "panda", AtTheParty(
                Hides("penguin", -560, -190, 400, 420, Pic("🎁", -560, -190, 400), Pic("open-box", -560, -200, 400), Friend("🐧", -560, Pose.Cheer, .8f, -130)),
                Drum(260),
                Hides("green frog", 260, 80, 440, 330,
                    AsOne(Oval(120, -56, 130, 50, "#5FC25A", "#479A45"), Oval(400, -56, 130, 50, "#5FC25A", "#479A45"), Pic("🎩", 260, 84, 360).Floating()),
                    Friend("🐸", 260, Pose.Jump, .8f, -60).Meant(), Pic("🎩", 620, 260, 260).Floating().Turns(60, .1f, .5f)))),
            ("Look underneath the train.", "I'm yellow, and I love your bath.", "duck", "Quack! You're cold.", "pip", ByTheLamp(
                Hides("giraffe", 100, 290, 1300, 300, Train(), Train(), Pic("🦒", 90, 400, 230).Floating()),
                // The train stands on a long table.
                Box(60, 110, 1500, 56, 14, "#D99A6C", "#A9704A"), Box(-620, -160, 60, 500, 14, "#C98558", "#94603C"), Box(740, -160, 60, 500, 14, "#C98558", "#94603C"), Rails(60, 148, 1420),
                Hides("duck", -330, -150, 560, 440, AsOne(Ducky(-290, -190, 370), Pic("🪣", -400, -255, 290)), Ducky(-330, -150, 460).Wobbles(9, .1f), Pic("🫧", -120, 0, 200).Floating().Comes(.3f)),
                Hides("bat", 420, -150, 560, 440, Pic("🧺", 420, -210, 390), Friend("🦇", 420, Pose.Wave, 1, -330)))),
            ("I'm on top of the lamp again.", "Please don't wake me.", "teddy", "Follow the snoring!", "teddy", Moonlit(
                Lamp(330, 620),
                Hides("robot", -480, -100, 460, 560,
                    AsOne(AsOne(new[] { -610, -350 }.Select(x => AsOne(Box(x, 190, 16, 130, 6, "#C9CDE0"), Oval(x, 260, 50, 50, "#FF6B78", "#D93A5A")))), Box(-480, -140, 500, 430, 30, "#F6A04D", "#D9772B"),
                        Box(-480, 100, 540, 90, 30, "#FFC777", "#EE9A40"), Pic("⭐", -480, -140, 230).Floating(), Oval(-480, 70, 60, 60, "#FFF1D0", "#D9B56A")),
                    Friend("robot", -480, Pose.Cheer, 1.05f)),
                Hides("teddy", 330, 290, 460, 300,
                    AsOne(Oval(200, 370, 110, 110, "#C9803E"), Oval(460, 370, 110, 110, "#C9803E"),
                        Cut("M -220 110 Q -190 -110 0 -110 Q 190 -110 220 110 Z", 30, "#C99BFF", "#9A6BE0").At(330, 280), Pic("💤", 600, 400, 170).Floating()),
                    Friend("teddy", 330, Pose.Lie, 1.1f, 190).Meant(), Pic("💤", 620, 380, 230).Floating()))),
        ];
        // Questions and pages come from the same array in the same order, so the first question
        // belongs to the first page. Who must be spelled like a name given to Hides on that page.
        // Both hints are spoken together in the question audio, while the extra audio is the
        // greeting of the one who is found.
        part.problems = [.. hidden.Select(h => new Question
        {
            _questionText = h.First,
            _questionAudio = Spoken($"{h.First} {h.Second}", h.Voice),
            _extraQuestion = h.Second,
            _extraAudio = Spoken("You found me!", h.Voice),
            _answer = h.Who,
            _wrongDescription = h.Wrong,
            _wrongAudio = Spoken(h.Wrong, h.Voice),
        })];
        // The found list is spread here, after the array has run every Hides call. An array
        // matters: a lazy sequence would still have left the list empty, and reading it twice
        // would build the places twice. The found pictures follow the pages so that they lie over
        // them.
        return On(Place.Shop, Scene(part, Group("toys", 0, 0, World.Width, World.Height, [WithEachQuestion(hidden.Select(h => h.Page)), .. found])));

        // The path climbs 250 from its starting point, so y is the root and not the middle. Drawn
        // before its cover, it shows only above it: the cat's tail runs from -60 to 190, and the
        // box, 400 high around -200, hides it up to 0.
        static Node Tail(float x, float y, Color color, Color bottom) => Stroke("M 0 0 C 60 -80 120 -160 60 -250", 54, color, bottom).At(x, y);

        // The cloth hangs down far enough for a roof, but not for the wheels.
        static Node LaidTable(float x) => AsOne(
            AsOne(new[] { -330, 330 }.Select(leg => Box(x + leg, -170, 36, 330, 10, "#8A5A3C", "#6A4028"))), AsOne(new[] { -390, 390 }.Select(leg => Box(x + leg, -170, 50, 440, 12, "#C98558", "#94603C"))),
            Cut("M -440 -60 H 440 L 460 180 Q 402 220 345 180 Q 287 220 230 180 Q 172 220 115 180 Q 57 220 0 180 Q -57 220 -115 180 Q -172 220 -230 180 Q -287 220 -345 180 Q -402 220 -460 180 Z", 14, "#F2849E", "#D9567A").At(x, 0),
            Box(x, 62, 900, 46, 22, "#FFB3C4", "#F2849E"), AsOne(InRows(14, 7, 122, 90, x, -50).Select(at => Oval(at.X, at.Y, 34, 34, "#FFE3EA"))));

        // The tall light is turned on its side, so its 500 become the length and x is the end at
        // the car. Headlights(-350, -225) shines from -350 to -850, which fits the car after it
        // has rolled to -160.
        static Node Headlights(float x, float y) => Stretched("light from above", x - 250, y - 20, 260, 500).Lit("#FFF2B8").Turned(-90);

        // The string starts at y + 190, just inside the upper edge at y + 195, and its tip is 70
        // higher, where the nail at y + 258 covers it. The frame comes after the string and hides
        // its ends.
        static Node Frame(float x, float y) => AsOne(
            Stroke("M -150 0 L 0 -70 L 150 0", 7, "#8A5A3C").At(x, y + 190), Oval(x, y + 258, 24, 24, "#FFD76A"), Box(x, y, 470, 390, 16, "#FFD76A", "#D99A3A"), Box(x, y, 400, 320, 8, "#CBE9FF", "#8CC4F2"));

        // Four stand close together until somebody needs room.
        static Node Books(float x, int count, float gap = 0) => AsOne(
        [
            Box(x, -408, count * 140 + 2 * gap + 60, 44, 12, "#D99A6C", "#A9704A"),
            .. SideBySide(count, 140).Select((at, i) =>
            {
                // A gap pushes the left half further left and the right half further right: with
                // 150, books at -70 and 70 move to -220 and 220 and leave about 308 free for the
                // dinosaur. Every second book is 50 taller but sits 25 higher, so all end at -390,
                // on the board. Adding count shifts the first colour, and the remainder keeps the
                // index inside Strong.
                var (spine, colour, y) = (x + at + (at < 0 ? -gap : gap), Strong[(i + count) % Strong.Length], -140 + i % 2 * 25);
                // Its title stands on a label, between two golden bands.
                return AsOne(Box(spine, y, 132, 500 + i % 2 * 50, 14, colour, colour.Darker(.2f)), Box(spine, y + 190, 132, 16, 0, "#FFD76A"), Box(spine, y - 190, 132, 16, 0, "#FFD76A"),
                    Box(spine, y + 50, 92, 190, 12, "#FFF6E0"), AsOne(SideBySide(3, 34).Select((line, n) => Box(spine + line * .7f, y + 50, 10, n == 1 ? 150 : 110, 5, "#6A5440"))));
            }),
        ]);

        // Called once for the waiting picture and once for the found one, so the train is still
        // there when the giraffe looks out above it.
        static Node Train() => AsOne(Pic("🚂", -430, 240, 330), Pic("🚃", -90, 220, 290), Pic("🚃", 230, 220, 290), Pic("🚃", 550, 220, 290));
    }

    /// <summary>
    /// Five pictures of a phone call come first, then four questions about what was said. The call
    /// gives the answers in the order of the questions, so a changed hiding place must be changed
    /// in both.
    /// </summary>
    public Node V8()
    {
        static Node Phoning(float x, Feeling feels = Feeling.Surprised, float size = 1) => Friend(Keeper, x, Pose.Phone, size).Feels(feels);
        // Without found things it's only a place to choose; with them it's the right answer of its
        // page. As in V5, they repeat the globe itself before adding the doll.
        static Node Globe(float x, params IEnumerable<IPiece?> found) => Spot("globe", x, -110, 430, 480, Pic("globe", x, -110, 480), found);
        // Inside V8 this name hides the Box that draws coloured rectangles, so that one can't be
        // called by its short name here. It takes nothing to find, because the box is a wrong
        // choice on both of its pages.
        static Node Box(float x) => Spot("box", x, -170, 360, 360, Pic("📦", x, -170, 360));
        static Node Train(float x, params IEnumerable<IPiece?> found) => Spot("train", x, 0, 430, 600, OnItsBridge(x), found);
        // The bridge is drawn after the engine and covers its lower edge. It's a function of its
        // own because the waiting place and the found picture both need it.
        static Node OnItsBridge(float x) => AsOne(Pic("🚂", x, 140, 300), Bridge(x, -20, 430).Sized(1));
        // Riders are placed from the middle of the merry-go-round, not of the page: the dinosaur
        // has x = 0 although its ride stands at -430.
        static Node Horses(float x, params IEnumerable<IPiece?> found) => Spot("merry-go-round", x, -20, 680, 700, MerryGoRound(x, -30, 700), found);
        // The place is called lamp, and that word must be the answer on the page, whatever this
        // function is called.
        static Node Bright(float x, params IEnumerable<IPiece?> found) => Spot("lamp", x, -100, 400, 500, Lamp(x, 500), found);
        // On each page one place of the three gets things to find, and its name is the answer in
        // the second argument. When a place is moved, the pieces passed to it must move too,
        // because they carry page positions of their own.
        return AskOnPages(new C9_L13_V8(), Place.Shop, "grandma",
            new QuestionPage("Where was the doll on Monday?", "globe", Corner("#5B8FB5", "#C99A86", 700,
                Box(-600), Globe(30, Pic("globe", 30, -110, 480), Dolly(30, Pose.SitOnTheGround, .62f, 78), Pic("🧳", 300, -260, 190).Comes(.3f)), Bright(620)), "Yes, and she had a small suitcase.") { Wrong = "No. Think of the whole world." },
            new QuestionPage("Somebody had a picnic. Underneath what?", "train", Corner("#D98F52", "#B77C78", -700,
                Globe(-620), Train(0, OnItsBridge(0), Ducky(-60, -210, 260), Pic("🥪", 110, -280, 150).Comes(.3f)), Horses(590)), "Right. A duck can't tidy up.") { Wrong = "No, it was near the rails." },
            new QuestionPage("Where did the dinosaur ride with the horses?", "merry-go-round", AtTheParty(
                Horses(-430, MerryGoRound(-430, -30, 700, Pic(Rex, 0, -80, 360).Bobs(0, 40, .1f).Bobs(0, 40, .8f)), Pic("🎟️", 40, 260, 220).Floating().Comes(.4f)), Bright(200),
                Box(660)), "Yes! He even had a ticket.") { Wrong = "No, it turns and plays music." },
            new QuestionPage("What was Teddy's bed?", "lamp", Moonlit(
                Train(-600), Bright(0, Lamp(0, 500), Friend("teddy", 0, Pose.Lie, 1, 110).Meant(), Pic("💤", 250, 300, 200).Floating().Comes(.3f)), Globe(600)), "That's right. He's still warm.") { Wrong = "No, look higher." })
            .LooksFirst(
                ([($"{Keeper} worried", "Hello, sister! My toys move at night.")], View(new(Place.Shop), 1.5f, 0, 60,
                    Phoning(-420, Feeling.Worried, 1.25f), Dolly(160, Pose.Run, .8f).Walks(330, .2f), Pic(Rex, 660, -190, 330).Moves(760, -190, .2f, 2))),
                ([(Keeper, "On Monday the doll stood on top of the globe.")], View(new(Place.Shop), 1.3f, 0, 40,
                    Phoning(-560), Pic("globe", 260, -130, 440), Dolly(260, Pose.Stand, .66f, 46), Pic("🧳", 620, -260, 210))),
                ([(Keeper, "On Tuesday there were bread crumbs underneath the train.")], View(new(Place.Shop), 1.6f, 200, 60,
                    Phoning(-640, size: .95f), Bridge(240, 60, 1000), Pic("🚂", 60, 260, 330), Pic("🚃", 380, 240, 290), Ducky(100, -210, 330), Pic("crumbs", 430, -280, 280))),
                ([(Keeper, "Today the dinosaur was in the middle of the merry-go-round.")], View(new(Place.Shop), 1.3f, -100, 40,
                    Phoning(-640), MerryGoRound(260, -40, 740, Pic(Rex, 0, -120, 400)))),
                ([($"{Keeper} surprised", "And Teddy? He was up there, where it's warm and bright!")], View(new(Place.Shop, Mood.Evening), 1.4f, 0, 40,
                    Phoning(-560), Pic(WarmLight, 260, 200, 760).Floating(), Lamp(260, 600), Friend("teddy", 260, Pose.Lie, 1.15f, 170).Meant())));
    }
}
