/*
 * Builds the closing quiz, a hunt through Africa for a suitcase, and returns it as one Node. V8
 * lists ten QuestionPages, each with a line, the name of its answer, a page and a reply, and Then
 * adds the page that follows. Local methods turn a name and a position into a Spot, so most pages
 * are a few Spots around an Owl. The finished quiz goes through WithCounter, and Ends adds the
 * last line.
 */
namespace Kestova.Camps;

// After the rain everything is different, and Owl's journey is remembered page by page.
public sealed partial class C8_L14
{
    // Planks on four posts, all of it above the water.
    static Node Pier(float x, float y) => AsOne(AsOne(SideBySide(3, 230).Select(post => Plank(x + post, y - 90, 44, 180))), Box(x, y, 600, 60, 18, "#C98E5C", "#8F5A30"));

    // The sea goes up to the sky, and the sun comes out of it on the right.
    static Node Sunrise(params IEnumerable<IPiece?> with) => Page(Place.Sea, Mood.Evening,
        [Pic("🌞", 420, -160, 560).Moves(420, 100, .2f, 1.4f), Stretched("scenery/sea", 0, -245, World.Width, 620), .. with]);

    // A hat on her head, and something blue below it.
    static Node Hatted(float x, float up = 0) => AsOne(Pic(Giraffe, x + 60, -60, 760), UnderAHat(x - 70, 270, .6f, up));

    // All over Africa after a suitcase.
    public Node V8()
    {
        // Four places 320 apart. Way makes its Spots 310 wide, so neighbours keep a gap of 10, and
        // the row runs from -435 to 835, which leaves the left to Owl. Sides change places from
        // page to page: north is at two among the posts, at one among the boats and at four among
        // the cars.
        const float one = -280, two = 40, three = 360, four = 680;
        // On Owl, on the giraffe, in the case and all around.
        (float X, float Y)[] landed = [(-850, 300), (-850, 0), (-340, 130), (-840, -330), (-600, -280), (-370, -340), (-120, 10), (40, 60), (200, 10), (-40, -90), (120, -90), (-290, 380), (20, 360), (440, -340), (830, -330)];
        // What goes there has an arrow on it, and sets out already.
        static Node Way(string side, float x, Node with, float y, float size, float right = 0, float up = 0) =>
            Spot(side, x, -40, 310, 680, AsOne(with, Pic(To(side), x, y, size)).Moves(right, up, .6f, 7));
        // The plank is 400 high around -190 and ends at 10, while the arrow, 310 high around 110,
        // begins at -45 and so covers the top of the post. No right or up is given, so it stays
        // where it is.
        static Node Post(string side, float x) => Way(side, x, Plank(x, -190, 50, 400), 110, 310);
        // Way moves the group inside the Spot, so boat and arrow drift by right and up while the
        // Spot itself stays. Only a positive right mirrors the boat: east has 70 and is turned
        // round, west has -70 and is not, and north and south have 0 and just go up or down.
        static Node Boat(string side, float x, float right, float up) => Way(side, x, right > 0 ? Pic("⛵", x, -190, 310).Mirrored() : Pic("⛵", x, -190, 310), 90, 260, right, up);
        // The same rule as for the boats: 40 for east mirrors the car, -40 for west does not. It
        // takes no up, so it serves only these two sides.
        static Node Car(string side, float x, float right) => Way(side, x, right > 0 ? Pic("🚙", x, -250, 310).Mirrored() : Pic("🚙", x, -250, 310), -10, 260, right);
        // For north and south. It passes 0 for right, and the sign of up tells the way: 30 for
        // north, -30 for south.
        static Node Away(string side, float x, float up) => Way(side, x, Pic("🚘", x, -250, 300), -10, 260, 0, up);
        // Called for the question about the south and again for the page after it, so Africa lies
        // in the same place on both. The Goals are set around its middle at x = 20, with west 350
        // to the left and east 370 to the right. Whoever moves the picture must move them too, and
        // the end of Owl's flight at 20, -390.
        static Node Map() => AsOne(Stretched("scenery/sea", 0, 0, World.Width, World.Height), Pic(FromAbove, 20, 45, 940).Floating(), Near("cloud", -720, -350, 640));
        // Owl can fly there.
        static Node Goal(string side, float x, float y, Sprite there) => Spot(side, x, y, 270, 270, AsOne(Oval(x, y, 270, 270, "#FFFFFF", "#FFE9A8"), Pic(there, x, y, 215)));
        // The post always ends at -560, however high the picture hangs: its middle is (y - 560) /
        // 2 and its height y + 560. For y = 222 that is 782 around -169, from -560 up to 222. Its
        // top lies at the middle of the picture, hidden by the white box, which comes after it and
        // is 10 wider on each side than the Spot.
        static Node Land(string name, float x, float y, Node page) => Spot(name, x, y, 630, 354, AsOne(Plank(x, (y - 560) / 2, 50, y + 560), Box(x, y, 650, 374, 60, Color.White), Photo(page, x, y, 630)));
        // The photo gets a height as well as a width, so the page is cut to an upright window. The
        // frame shows 16 at the sides and 18 above and below. Windows stand 470 apart and frames
        // are 456 wide, which leaves 14 between them.
        static Node Window(string name, float x, Node page) => Spot(name, x, 0, 440, 780, AsOne(Box(x, 0, 456, 800, 60, Color.White), Photo(page, x, 0, 424, 764)));

        // By and WithCounter must get this same object, so that the questions and their counter
        // belong to one part.
        var part = new C8_L14_V8();
        // The second text of a question must equal the name of a Spot on its page, letter for
        // letter: "gorilla" is answered by Spot("gorilla", ...), while hippo and zebra there are
        // made with Other. On the last page the maps start at 40, -100 and fly to the places in
        // landed, whose fifteen entries must agree with the fifteen in the reply. Map i is turned
        // by i * 47 % 50 - 25, so -25, 22, 19 and so on, and sets out at .1 + i * .04, the last at
        // .66.
        var quiz = By(part, () => AskOnPages(Place.Meadow, "owl",
            new QuestionPage("My suitcase is gone! Let's look in the north first.", "north",
                Savanna(Lake, Mood.Day, Owl(-640, Pose.Head, 1.55f, -410).Feels(Feeling.Worried), Post("west", one), Post("north", two), Post("south", three), Post("east", four)),
                "Sand, stones and a pyramid. No suitcase!")
                .Then(Page(Place.Desert, Pic("pyramid", 480, -40, 940), Pic(Camel, -690, -130, 620).Mirrored(), Owl(-170, Pose.Hold, 1.5f, -410, "🧦").Feels(Feeling.Surprised), AsOne(new[] { (150f, 200f), (290, 170), (420, 220) }.Select(at => Pic("🪨", at.Item1, -310, at.Item2))))),
            new QuestionPage("It's hot and dry there, and a camel is drinking my tea.", "desert",
                Savanna(Rocks, Mood.Day, Land("waterfall", -340, 222, Falls()),
                    Land("rainforest", 340, 222, Page(Place.Jungle, Mood.Rain, Pic("🦜", -360, 30, 720), Pic("🦜", 380, -60, 720))),
                    Land("mountain", -340, -170, Page(Place.Snow, Pic("🏔️", 0, -60, 900))),
                    Land("desert", 340, -170, Page(Place.Desert, Pic(Camel, 200, 0, 980), Pic("☕", -290, -240, 460), Stroke("M 0 0 L 175 -200", 30, "#FF5A6E").At(-250, -170)))),
                "That was my tea, Camel!")
                .Then(View(Place.Desert, Mood.Evening, 1.5f, 200, 60, Pic(Camel, 420, -20, 880), Pic("☕", 20, -270, 270), Stroke("M 0 0 L 140 -210", 22, "#FF5A6E").At(50, -200), Owl(-500, Pose.Shout, 1.55f, -410))),
            new QuestionPage("Now let's look in the south. Which way is south?", "south", Page(Place.Sea, Map(), Goal("north", 20, 390, "pyramid"), Goal("west", -330, 30, Gorilla), Goal("east", 390, 30, LionSeen), Goal("south", 20, -275, Cataract), Owl(-710, Pose.Shrug, 1.15f, -300).Meant()), "There's only water. And a hippo!")
                .Then(Page(Place.Sea, Map(), Owl(-710, Pose.Fly, 1, -300).Moves(20, -390, .1f, .8f),
                    // They are behind the water, and look out of a cave.
                    Group("cave", 0, 0, World.Width, World.Height, Page(Place.River, WholeStage.Of(Thunder), Stroke("M -1010 0 A 1010 700 0 1 0 1010 0 A 1010 700 0 1 0 -1010 0 Z", 640, "#5F566E"),
                        AsOne(Enumerable.Range(0, 16).Select(i => Pic("🪨", MathF.Cos(i * MathF.Tau / 16) * 860, MathF.Sin(i * MathF.Tau / 16) * 500, 430 + i * 53 % 90).Floating().Turned(i * 77).Lit("#8E86A6"))), Oval(0, -560, 2100, 480, "#83799A", "#574F6B"),
                        Friend(Hippo, 330, Pose.Laugh, 1.6f, -420), Owl(-370, Pose.Shelter, 1.2f, -410))).Appears(.9f))),
            new QuestionPage("It's wet and green there, and parrots say \"Bye-bye!\"", "rainforest", Page(Place.Hills,
                    Window("sea", -705, Page(Place.Sea, Pic("🐳", 0, -130, 400))),
                    Window("desert", -235, Page(Place.Desert, Pic("pyramid", 0, -80, 700))),
                    Window("rainforest", 235, Page(Place.Jungle, Mood.Rain, Downpour(), Stroke("M -210 190 Q 0 160 210 185", 34, "#8A5B3E"), Pic("🦜", -20, 30, 460))),
                    Window("mountain", 705, Page(Place.Snow, Pic("🏔️", 0, -60, 740)))), "Bye-bye, bye-bye! That isn't a suitcase.")
                .Then(View(Place.Jungle, Mood.Rain, 1.4f, -200, 40, Friend("🦜", -430, Pose.Laugh, 2, -330), Owl(430, Pose.Wave, 1.5f, -410))),
            new QuestionPage("I'm sitting on a rock. Oh! It has two long arms! Who is it?", "gorilla",
                Page(Place.Jungle, Pic(Back, -610, -190, 600), Owl(-610, Pose.SitOnTheGround, .85f, -80).Meant().Feels(Feeling.Surprised),
                    Other("hippo", Hippo, -80, -170, 480), Other("zebra", "🦓", 330, -150, 470), Spot("gorilla", Gorilla, 730, -150, 500)),
                "He gave me half a leaf. He ate the bigger half.").Or("🐘")
                .Then(View(Place.Jungle, 1.4f, 100, 40, Pic(Drums, 240, -20, 1050), Owl(-560, Pose.Hold, 1.2f, -400, SmallHalf), Pic(BigHalf, 190, -15, 680).Turned(80),
                    AsOne(new[] { (330f, -60f), (400, -150), (60, -190) }.Select(at => Pic(SmallHalf, at.Item1, at.Item2, 70).Moves(at.Item1, -430, .3f, 2))))),
            new QuestionPage("The sun comes up in the east. Which way is east?", "east",
                Page(Place.Sea, Mood.Night, Stretched("scenery/sea", 0, -245, World.Width, 620).Lit(Light(Mood.Night)), Pier(-690, -330), Owl(-690, Pose.WakeUp, 1.2f, -310), Boat("north", one, 0, 90), Boat("west", two, -70, 0), Boat("east", three, 70, 0), Boat("south", four, 0, -60)),
                "Good morning, Sun! Have you seen a blue suitcase?")
                .Then(Sunrise(Owl(-330, Pose.Wave, 1.5f, -350), Pic("🛶", -330, -330, 860), Flat("wave", 0, -480, 2400, 200, "#4FA9EA", 0))),
            new QuestionPage("He's the king here, and he only gets up for dinner. Who is it?", "lion",
                Savanna(Grassland, Mood.Day, Other("zebra", "🦓", -700, -150, 450), Other("camel", Camel, -235, -150, 450), Other("elephant", "🐘", 700, -150, 450),
                    Spot("lion", 235, -170, 470, 450, Friend(Lion, 235, Pose.Sit, .72f, -400), Dozing(235, .9f, -400))),
                "He didn't take it. He was asleep!")
                // What she pulls out of his mane.
                .Then(Savanna(Grassland, Mood.Day, Dozing(390, 1.45f, -440), Pic("🦩", 250, 60, 460).Moves(-790, -150, .2f, .7f), Owl(-330, Pose.Hold, 1.5f, -410, "🪮").Feels(Feeling.Surprised), Pic("🫖", 250, 60, 250).Moves(-620, -330, .7f, .6f), Pic("🎺", 190, 190, 230).Turned(30), Pic("💤", 780, 280, 220))),
            new QuestionPage("In the evening the sun goes down in the west. Let's go there!", "west", Savanna(Rocks, Mood.Evening, Pic("🌞", -430, 370, 240), Owl(-700, Pose.Run, 1.15f, -410),
                    Car("east", one, 40), Car("west", two, -40), Away("south", three, -30), Away("north", four, 30)), "There goes the sun. Look, four long legs!")
                .Then(Savanna(Grassland, Mood.Evening, Pic("🌞", -660, 320, 240), Pic(Legs, 330, 20, 960), AsOne(new[] { (70f, 440f, 520f), (700, 430, 600), (330, 400, 760) }.Select(at => Pic("scenery/crown", at.Item1, at.Item2, at.Item3))), Owl(-330, Pose.PointUp, 1.45f, -410).Feels(Feeling.Surprised))),
            new QuestionPage("Who has long legs, a long neck, and my suitcase?", "giraffe",
                Savanna(Grassland, Mood.Evening, Other("camel", Camel, -740, -200, 400), Other("zebra", "🦓", -350, -200, 400),
                    Spot("giraffe", 60, 20, 620, 900, Pic(Giraffe, 120, -60, 760), Hatted(60, 25)), Other("gorilla", Gorilla, 640, -190, 430)),
                "It was on her head all the time!")
                .Then(Savanna(Grassland, Mood.Evening, Close(240, -200, 1500, "giraffe laughs"), Pic("🧳", 250, 200, 350).Wobbles(6, .3f), Owl(-450, Pose.Fly, 1.35f, -400).Feels(Feeling.Surprised))),
            new QuestionPage("It's blue, and it has a handle. Open it, please!", "suitcase",
                Savanna(Lake, Mood.Evening, Other("cap", "🧢", -700, -150, 450), Spot("suitcase", "🧳", -235, -150, 450), Other("map", "🗺️", 235, -150, 450), Other("teapot", "🫖", 700, -150, 450)),
                "Fifteen maps! I had a map all the time!")
                .Then(Savanna(Lake, Mood.Evening,
                    [Close(610, 20, 1200, Startled), Box(40, 10, 560, 330, 50, "#55A9F2", "#2F7FD6"), Box(40, 10, 490, 260, 34, "#CFE7FF"), Box(40, -270, 600, 230, 50, "#55A9F2", "#2F7FD6"), AsOne(SideBySide(5, 110).Select(x => Box(40 + x, -270, 22, 190, 11, "#2F7FD6"))), Box(40, -170, 170, 36, 18, "#3B4A66"), Owl(-600, Pose.Head, 1.4f, -410).Feels(Feeling.Surprised),
                        .. landed.Select((to, i) => Pic("🗺️", 40, -100, 190).Turned(i * 47 % 50 - 25).Moves(to.X, to.Y, .1f + i * .04f, .5f))]))));
        // One map is enough for a tent, and it's upside down.
        return WithCounter(quiz, part, Savanna(Lake, Mood.Evening, Owl(-360, Pose.Cheer, 1.75f, -370).Feels(Feeling.Laughs),
                AsOne(Box(-360, -200, 860, 470, 20, "#FFFFFF", "#E3ECF5"), Photo(AtSea(Pic(FromAbove, 0, 0, 1040)), -360, -200, 820, 430).Turned(180)),
                Pic(Bends, 480, 0, 1024).Floating()))
            .Ends("owl", "Next summer I'll take one map. Just one!");
    }
}
