/*
 * Builds the node trees for two stages. V1 is a story of seven pages, each pairing spoken lines
 * with a picture from its own static method. V2 builds the six-room quiz that the C2_L08_V2 script
 * runs. There everything hangs on one index from 0 to 5: moves, rooms, places, things and close
 * views must keep the same order, because the script glides thing k to place k and later matches
 * them by room name.
 */
namespace Kestova.Camps;

// Panda moves in, and it begins to rain.
public sealed partial class C2_L08
{
    /// <summary>
    /// Rain falls from the third page to the fifth and night from the sixth, so moving a page also
    /// means changing the Mood inside its method.
    /// </summary>
    public Node V1() => Story(
        ([("panda happy", "Look! This is my new home!"), ("rabbit surprised", "Oh! Why is your bed in the garden?")], BedInTheGarden()),
        ([("panda worried", "Oh no! My bed and my bath are outside!"), ("rabbit", "And look at the sky, Panda!")], CloudComes()),
        ([("rabbit", "It's raining! Quick! Carry them in!"), ("panda effort", "The bath is full of water!")], FullBath()),
        ([("bear", "We can help! Where does the bed go?"), ("panda happy", "This is my bedroom. Put the bed here!")], BearCarriesTheBed()),
        ([("fox hungry", "Mmm! What is this room? I'm hungry!"), ("panda", "It's the kitchen. I have an egg for you.")], FoxInTheFridge()),
        ([("rabbit surprised", "It's late! Where can we all sleep, Panda?")], OneSmallBed()),
        ([("panda happy", "In my bed! Now it's a real home.")], FourInABed()));

    // A hen has moved in, too.
    static Node BedInTheGarden() => View(Place.Garden, 1.5f, -300, 60,
        Near("cottage", -470, 130, 1240),
        Friend("panda", -60, Pose.Cheer, .9f, -430).Feels(Feeling.Happy),
        Near("bed", 380, -230, 600),
        Friend("🐔", 390, Pose.Sleep, .6f, -250).Does(Pose.Stand, 3).Feels(Feeling.Surprised, 3),
        Friend("rabbit", 1300, Pose.Run, .9f, -440).Moves(800, -440, 1.4f, .9f).Does(Pose.Ask, 2.4f).Looks(-8, 2));

    /// <summary>
    /// The cloud glides from second 1 to 4. The rabbit arrives at 1.8 and points up at 2.4, and the
    /// panda looks up at 3.2, all while it is still coming.
    /// </summary>
    static Node CloudComes() => View(Place.Garden, 1.9f, 200, -100,
        Near("bed", -190, -250, 560),
        Friend("🦆", 370, Pose.Stand, .7f, -250),
        Near("bath", 410, -230, 600),
        Friend("panda", -680, Pose.Head, 1.4f, -560).Looks(6, -4).Looks(6, 8, 3.2f),
        Friend("rabbit", 1300, Pose.Stand, 1, -520).Moves(790, -520, 1.2f, .6f).Does(Pose.PointUp, 2.4f).Looks(-4, 8),
        Near("cloud", 1500, 370, 900).Lit("#8C9BC2").Moves(250, 370, 1, 3));

    // Somebody likes it.
    static Node FullBath() => View(Place.Garden, Mood.Rain, 1.7f, -200, 0,
        Friend("rabbit", 300, Pose.Carry, .9f, -200, "🧸").Moves(-1200, -200, .3f, 3.4f),
        Friend("🦆", -190, Pose.Cheer, .9f, -130).Bobs(0, 40, 2.8f).Bobs(0, 40, 3.6f),
        Near("long bath", -160, -170, 1050),
        Pic("💦", -560, 120, 260).Comes(2.8f).Sounds("fx:splash", 2.8f),
        Friend("panda", 660, Pose.Push, 1.45f, -480).AtIt().Feels(Feeling.Effort));

    /// <summary>
    /// Bear and bed both travel 850 to the right in the same 1.2 seconds, so the bed stays above
    /// the bear; change both moves together. The bed then drops from 3 to 3.7, just when the bounce
    /// sounds, and the clap follows at 3.8.
    /// </summary>
    static Node BearCarriesTheBed() => View(Place.Bedroom, Mood.Rain, 1.3f, 0, 60,
        Near("rug", 250, -330, 1000),
        Friend("bear", -1300, Pose.Walk, .98f, -400).Moves(-450, -400, 0, 1.2f).Does(Pose.Clap, 3.8f),
        Near("bed", -1280, 330, 640).Moves(-430, 330, 0, 1.2f).Moves(230, -190, 3, .7f).Sounds("fx:bounce", 3.7f),
        Friend("panda", 780, Pose.Wave, 1.1f, -400).Does(Pose.Point, 2.6f).Looks(-8)).Bare();

    // He has found the right place by himself.
    static Node FoxInTheFridge() => View(Place.Kitchen, Mood.Rain, 1.4f, 300, 40,
        Near("open fridge", -430, 10, 1000),
        Friend("fox", -420, Pose.SitOnTheGround, 1.05f, -340).Feels(Feeling.Hungry).Feels(Feeling.Yummy, 3),
        Pic("🧀", -540, 215, 130),
        Near("small stove", 330, -230, 560),
        Friend("panda", 760, Pose.Hold, 1.2f, -430, "frying-pan").Looks(-8),
        FriedEgg(360, 70, 150).Comes(2.6f).Bobs(0, 190, 2.8f, .3f).Turns(360, 2.8f, .6f)).Bare();

    // Without any pan of its own.
    static Node FriedEgg(float x, float y, float size) => AsOne(
        Oval(-size * .16f, 0, size * .68f, size * .6f, Color.White, "#EFEBE2"), Oval(size * .18f, size * .06f, size * .6f, size * .54f, Color.White, "#EFEBE2"),
        Oval(size * .04f, -size * .12f, size * .7f, size * .5f, Color.White, "#EFEBE2"), Oval(0, size * .03f, size * .32f, size * .3f, "#FFC93C", "#F59A1D")).At(x, y);

    // It lies on a stove, and is seen from the side.
    static Node LyingPan(float x, float y, float size)
    {
        // The turn sits on the picture inside and the squash on the wrapper, so the pan is
        // flattened after it has been turned, not along its own slanted axes.
        var pan = AsOne(Pic("frying-pan", 0, 0, size).Floating().Turned(45)).At(x, y);
        pan.Scale = new(1, .42f);
        return pan;
    }

    /// <summary>
    /// Place, mood and view numbers equal those of FourInABed, so the room stands still when the
    /// page turns.
    /// </summary>
    static Node OneSmallBed() => View(Place.Bedroom, Mood.Night, 1.5f, 300, 0,
        Friend("bear", -790, Pose.Think, 1.15f, NearFeet),
        Friend("rabbit", -460, Pose.Ask, 1.05f, NearFeet),
        Near("bed", 20, -230, 560),
        Friend("panda", 480, Pose.Point, 1.1f, NearFeet),
        Friend("fox", 810, Pose.Think, 1.05f, NearFeet)).Bare();

    /// <summary>
    /// SmallBed is drawn round its own zero point, so it is scaled first and then placed; its 1060
    /// wide plank becomes 1431.
    /// </summary>
    static Node FourInABed() => View(Place.Bedroom, Mood.Night, 1.5f, 300, 0,
        SmallBed().Sized(1.35f).At(60, 40)).Bare();

    // Four of them in a bed for one.
    static Node SmallBed()
    {
        (string Who, float X, Color Foot)[] sleepers =
        [
            ("rabbit", -345, "#EDEBF2"),
            ("panda", -115, "#45405F"),
            ("bear", 120, "#7A5444"),
            ("fox", 350, "#F0833A"),
        ];
        // The order is the layering: plank, pillow, sleepers, duvet over their bodies, then the
        // soles on top. Feet stand closer together than heads: the rabbit at -345 gets -276, so
        // soles at -318 and -234. The start of each wobble grows with i and k, so the feet don't
        // move in step.
        return Group("bed", 0, 0, 0, 0,
            [
                Plank(0, -20, 1060, 400),
                Box(0, -40, 960, 240, 90, Color.White, "#DCE6F5"),
                .. sleepers.Select((s, i) => Friend(s.Who, s.X, Pose.Stand, .72f, -175).InAHole()
                    .Looks(0, 4, 1.2f).Feels(i % 2 == 0 ? Feeling.Surprised : Feeling.Laughs, 1.4f)),
                Duvet(0, -170, 1040, 220, "#5C8FF0"),
                .. sleepers.SelectMany((s, i) => new[] { -42, 42 }.Select((side, k) => Sole(s.X * .8f + side, -270, 1, s.Foot)
                    .Wobbles(14, .5f + i * .3f + k * .2f).Wobbles(-14, 2 + i * .3f))),
            ]);
    }

    /// <summary>
    /// The pink pad comes after the fur oval, or it would be covered.
    /// </summary>
    static Node Sole(float x, float y, float size, Color fur) => Group("foot", x, y, 0, 0, Oval(0, 0, 76, 104, fur.Lighter(.12f), fur), Oval(0, -8, 42, 54, "#FFC7B8")).Sized(size);

    // The rooms fill the stage, and whatever is carried in belongs to somebody already.
    public Node V2()
    {
        // A label's middle lies at -207, below the room's edge at -175. The upper row's label
        // boxes reach down to 35 and the lower rooms begin at 30, so a taller room or label needs
        // the rows in Middle moved too.
        const float width = 622, height = 350, small = .79f, label = -height / 2 - 32;
        // Three columns 630 apart, two rows: 4 gives (0, -145).
        static Vector2 Middle(int i) => new(-630 + i % 3 * 630, i < 3 ? 275 : -145);
        (Sprite Thing, Node In, Node? More, string Line, string Question, Node Then)[] moves =
        [
            ("scenery/bed", AsOne(Near("bed", 0, -60, 460), Friend("🐔", 20, Pose.Sleep, .5f, -50)), null, "The bed goes in the bedroom.",
                "Where does Panda sleep?", AsOne(Pic("🥚", 150, 0, 130).Comes(.1f).Bobs(0, 90, .3f), Pic("💤", -190, 110, 130))),
            ("scenery/long bath", AsOne(Friend("🦆", 0, Pose.Cheer, .6f, -70), Near("long bath", 0, -90, 480)), null,
                "The bath goes in the bathroom. Splash!", "Where does Panda wash his hands?", AsOne(Pic("🫧", 190, 90, 190), Pic("🫧", -190, 70, 150).Comes(.3f))),
            ("frying-pan", AsOne(Near("small stove", 0, -110, 290), Pic("frying-pan", 10, 20, 190)),
                Friend("🐾🐸", -15, Pose.Sit, .35f, 0).Floating(), "The pan goes in the kitchen.", "Where does Panda cook?", FriedEgg(-15, 165, 110).Bobs(0, 50, .1f)),
            ("scenery/sofa", Near("sofa", 0, -60, 500), Friend("🐑", 110, Pose.Sit, .55f, -70), "The sofa goes in the living room.",
                "Where does Panda watch TV?", AsOne(Pic("📺", 240, -90, 170), Friend("mouse", -90, Pose.Sit, .55f, -70))),
            ("🌷", Pic("🌷", 0, -30, 300), null, "The flower goes in the garden.", "Where are the flowers?", Friend("zarir", 140, Pose.Eat, .66f, -180, "🌷")),
            (Doing("panda", Pose.Wave), Friend("panda", 70, Pose.Wave, .66f, -180), null, "And Panda? Panda is at home!", "Ding dong! Is Panda at home?", Pic("❤️", 230, 60, 140).Comes(.1f)),
        ];
        // The room that was found is seen from near for a moment.
        static Node Seen(Place place, Mood mood, params IEnumerable<IPiece?> there) => View(place, mood, 1.4f, 0, 60, there).Bare();
        // Entry i is handed to thing i below, so these follow the order of moves.
        Node[] near =
        [
            Seen(Place.Bedroom, Mood.Night, Friend("panda", 60, Pose.SleepInBed, 1.6f, NearFeet), Friend("🐔", -340, Pose.Cheer, .8f, 0).Floating(), Pic("🥚", -130, 130, 150)),
            Seen(Place.Bathroom, Mood.Day, Friend("panda", -60, Pose.Wash, 1.35f, NearFeet), Pic("🫧", -480, 160, 330), Pic("🫧", 430, 200, 300), Friend("🦆", 560, Pose.Cheer, .9f, NearFeet)),
            Seen(Place.Kitchen, Mood.Day, Friend("panda", -160, Pose.Cook, 1.35f, NearFeet), Friend("🐾🐸", 620, Pose.Cheer, .9f, NearFeet), FriedEgg(620, -20, 210).Moves(620, 150, .1f, .3f).Moves(620, -20, .5f, .3f)),
            Seen(Place.LivingRoom, Mood.Evening, Near("sofa", -200, -190, 1000), Friend("panda", -380, Pose.Sit, 1.2f, -250), Friend("🐑", 0, Pose.Sit, 1, -230), Pic("📺", 640, -220, 460)),
            Seen(Place.Garden, Mood.Day, [.. SideBySide(5, 330).Select((x, n) => Pic(n % 2 == 0 ? "🌷" : "🌻", x, -200, 480)), Friend("zarir", 160, Pose.Eat, 1.35f, NearFeet, "🌷")]),
            View(Place.Garden, 1.3f, 0, 60, Near("cottage", -330, 50, 1050), Friend("panda", 330, Pose.Wave, 1.4f, NearFeet), Pic("❤️", 640, 260, 230)),
        ];
        // Touches must pass through, since these views lie above the whole stage. Their 2 is
        // shorter than the 3 seconds ClickedRight waits before hiding the thing.
        foreach (var seen in near) Later(seen.Leaves(2)).Touchable = false;
        // The script's init walks six steps and indexes texts, things and places with each, so
        // fewer than six of any would throw.
        var part = new C2_L08_V2 { guideTexts = [.. moves.Select(m => m.Line)] };
        // Places and things are both equipped from these cards, and ClickedRight finds the thing
        // by identifier. Names must differ, or the first match would answer for both.
        part.cards = [.. rooms.Select(name => new Card { _identifier = name })];
        // Asked in another order than the moving in, each index once: 2 comes first, so cooking,
        // with rooms[2] as its answer.
        part.problems = [.. new[] { 2, 0, 4, 1, 5, 3 }.Select(i => Ask(moves[i].Question, rooms[i]))];
        // The script shows a place's children from the front, so In comes before More and both
        // before the marks. Only 2 and 3 have a More, and only their steps show two.
        part.cardTransList = [.. moves.Select((m, i) => Group(rooms[i], Middle(i).X, Middle(i).Y, width, height,
            [
                new Shape { Color = Color.Clear, Radius = 24, Border = 14, BorderColor = "#B5754A" },
                Later(AsOne(m.In).Sized(small)),
                Later(AsOne(m.More).Sized(small)),
                RightMark(width, height),
                WrongSign(height * .6f),
            ]))];
        // First a thing comes in. When its room has been found, something happens there.
        part.rightObjs = [.. moves.Select((m, i) =>
        {
            // The right column enters from the right, the others from the left. The script stores
            // these spots at the start and sends the things back to them before the quiz.
            Vector2 from = new(i % 3 == 2 ? 1250 : -1250, Middle(i).Y - 40);
            // Then is placed relative to the thing, which waits at its starting spot again by quiz
            // time. For 0 that is (-1250, 235), so an offset of (620, 40) lands in the room at
            // (-630, 275).
            return Group("comes in", from.X, from.Y, 0, 0, new NextTime(), Pic(m.Thing, 0, 0, i == 2 || i > 3 ? 260 : 440),
                Later(AsOne(AsOne(m.Then).Sized(small).At(Middle(i).X - from.X, Middle(i).Y - from.Y), new Follows { then = near[i] })));
        })];
        // Later entries lie on top: things glide over the rooms but behind the name labels, and
        // the close views cover everything.
        return Scene(part,
        [
            .. rooms.Select((name, i) => PandasRooms.Empty(name, width, height).At(Middle(i).X, Middle(i).Y)),
            .. part.cardTransList,
            .. part.rightObjs,
            .. rooms.Select((name, i) => AsOne(Box(0, label - 2, name.Length * 27 + 60, 62, 31, Color.White), Text(name, 48, 0, label, width - 40, 68, weight: 800)).At(Middle(i).X, Middle(i).Y)),
            .. near,
        ]);
    }
}
